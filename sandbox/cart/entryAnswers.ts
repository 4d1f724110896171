import { railAnswer, type Viewer } from '../catalogue/productAnswer';
import { sizeName } from '../catalogue/sizes';
import type { StockBook } from '../catalogue/stockBook';
import { sum } from '../sum';
import type { Bill } from './billOf';
import { threshold } from './lineChanges';
import type { OfferGroup, Share } from './offerGroups';

const words = {
  saved: { en: 'You have saved', ar: 'لقد وفّرت' },
  missed: { en: 'Add one more:', ar: 'أضف قطعة أخرى:' },
};

function productOf({ found, line }: Share, viewer: Viewer, stock: StockBook) {
  const { product, variant, sizeCode } = found;
  const { concept, ...rail } = railAnswer(found, viewer);
  const level = stock.levelOf(found);
  const isLarge = product.specials?.role === 'large';
  const size = variant.sizes.find(({ code }) => code === sizeCode)?.size;
  const color = variant.color.hex ? variant.color.name[viewer.language] : undefined;
  return {
    ...rail,
    code: line.code,
    baseProduct: product.code,
    // The backend's logos are vector pictures without a scheme, which only a secure host can serve.
    concept: { ...concept, imageUrl: '' },
    threshold,
    // What the cart holds is set aside for it.
    stock: {
      stockLevel: Math.max(0, level - line.quantity),
      stockLevelStatus: level === 0 ? 'outOfStock' : 'inStock',
      isOutOfStock: level === 0,
    },
    variants:
      size || color ? [{ code: line.code, color, size: size && sizeName(size, viewer.language) }] : [],
    // Large furniture is made to order.
    conceptDelivery: isLarge,
    makeToItem: isLarge,
    returnable: !isLarge,
    loyaltyPoints: Math.floor(product.price / 10),
  };
}

/** The cart's `entries`: one for each line, or one around all the pieces that earn a promotion together. */
export function entryAnswers({ groups, money }: Bill, viewer: Viewer, stock: StockBook) {
  const { language } = viewer;

  const offerOf = ({ promotion, isApplied, shares }: OfferGroup) => {
    const title = promotion?.title[language];
    const saving = `${words.saved[language]} ${money.inWords(
      sum(shares, ({ saved }) => saved),
      language,
    )}`;
    return {
      promotionApplied: isApplied,
      potentialPromotion: !!promotion && !isApplied,
      multiProductPromotion: isApplied && promotion?.pieces !== 1,
      ...(title && {
        multiProductPromoTitle: title,
        productPromoDesc: title,
        productPromoMsg: isApplied ? `${title} - ${saving}` : `${words.missed[language]} ${title}`,
      }),
    };
  };
  const amountsOf = (shares: readonly Share[]) => ({
    quantity: sum(shares, ({ quantity }) => quantity),
    basePrice: money.price(sum(shares, ({ base }) => base)),
    totalPrice: money.price(sum(shares, ({ total }) => total)),
  });

  return groups.map((group) => {
    const offer = offerOf(group);
    const entries = group.shares.map((share) => ({
      entryNumber: share.entryNumber,
      updateable: true,
      product: productOf(share, viewer, stock),
      ...amountsOf([share]),
      ...offer,
    }));
    return offer.multiProductPromotion ? { ...amountsOf(group.shares), ...offer, entries } : entries[0];
  });
}
