import { instalmentsFrom, payInParts } from '../cart/offers';
import { localAmount, price } from '../price';
import { discountOf } from './badgesOf';
import type { Product } from './Product';
import type { Viewer } from './productAnswer';
import { type Promotion, promotionOf } from './promotionOf';

/** What a product costs and earns, and the offers that it is part of. */
export function offerAnswer(product: Product, { storefront: { country }, language, origin }: Viewer) {
  const amount = (dirhams: number) => price(country, localAmount(country, dirhams));
  const offerOf = (promotion: Promotion) => {
    const title = promotion.title[language];
    return {
      code: promotion.code,
      promotionType: product.specials?.bundle ? 'BUNDLE' : 'Multi-buy',
      title,
      description: title,
      couldFireMessages: [title],
      browseUrl: `${origin}/${country}/${language}/search?q=allPromotions.${language}:${encodeURIComponent(title)}`,
    };
  };
  const promotion = promotionOf(product);
  const reduction = {
    code: `reduced-${product.code}`,
    promotionType: 'Percentage discount',
    currencySymbol: amount(0).currencyIso,
    savedAmount: amount(product.wasPrice - product.price).value,
    percentageDiscount: discountOf(product),
    discountedPrice: amount(product.price).value,
  };
  return {
    price: { ...amount(product.price), wasPrice: amount(product.wasPrice).value },
    basePrice: amount(product.wasPrice),
    loyaltyPoints: Math.floor(product.price / 10),
    potentialPromotions: promotion
      ? [offerOf(promotion)]
      : product.price < product.wasPrice
        ? [reduction]
        : [],
    emiData: {
      eligible: product.price >= instalmentsFrom,
      emiServiceEnable: true,
      emiThreshold: amount(instalmentsFrom).value,
      priceData: amount(Math.ceil(product.price / 12)),
    },
    tabbyEmiData: {
      eligible:
        payInParts.countries.some((code) => code === country) &&
        product.price >= payInParts.from &&
        product.price < instalmentsFrom,
      emiServiceEnable: true,
      installmentsCount: 4,
      priceData: amount(product.price / 4),
    },
  };
}
