import type { Cart } from '../cart/Cart';
import { Money } from '../cart/Money';
import type { Viewer } from '../catalogue/productAnswer';
import { conceptAnswer } from '../data/concepts';
import { eGiftProduct } from './EGiftCard';

export function eGiftProductAnswer({ storefront: { concept }, language, origin }: Viewer) {
  const name = eGiftProduct.name[language];
  const picture = (imageType: string, design: number) => ({
    format: 'tvgProduct',
    imageType,
    mime: 'IMAGE',
    altText: name,
    url: `${origin}/pictures/gift-card/${concept}/${language}/${design}.png`,
  });
  return {
    code: eGiftProduct.code,
    name,
    url: eGiftProduct.link,
    summary: eGiftProduct.summary[language],
    concept: { ...conceptAnswer(concept, language, origin), imageUrl: '' },
    images: [picture('PRIMARY', 0)],
    galleryImages: [0, 1].map((index) => ({ index, images: [picture('GALLERY', index)] })),
    egiftCardSkinCode: 'Default',
  };
}

export function eGiftEntryAnswers({ country, eGiftCards = [] }: Cart) {
  const money = new Money(country);
  return eGiftCards.map(({ dirhams, ...card }, cartEntryNumber) => ({
    ...card,
    cartEntryNumber,
    basePrice: money.priceOfDirhams(dirhams),
  }));
}

/** What a basket or an order of e-gift cards tells in place of goods and their delivery. */
export const eGiftCartAnswer = (cart: Cart, viewer: Viewer): object | undefined =>
  cart.eGiftCards && {
    cartType: 'GIFTCARD',
    totalUnitCount: cart.eGiftCards.length,
    entries: eGiftEntryAnswers(cart).map((giftCardDetail, entryNumber) => ({
      entryNumber,
      quantity: 1,
      product: eGiftProductAnswer(viewer),
      basePrice: giftCardDetail.basePrice,
      totalPrice: giftCardDetail.basePrice,
      giftCardDetail,
    })),
    deliveryAddress: cart.sender,
    totalLoyaltyPoints: 0,
  };
