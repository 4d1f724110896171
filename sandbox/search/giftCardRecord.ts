import { concepts } from '../data/concepts';
import { eGiftProduct } from '../giftCards/EGiftCard';
import { localAmount } from '../price';
import { wordsOf } from './matching';
import type { SearchRecord } from './SearchRecord';

/** The brand's e-gift card. Its price is the smallest amount that it may hold. */
export function giftCardRecord(brand: string, country: string, tags: readonly string[]): SearchRecord {
  const { code, name, amounts } = eGiftProduct;
  const concept = concepts[brand].name;
  const price = localAmount(country, amounts[0]);
  const words = wordsOf(`${name.en} ${name.ar}`);
  return {
    objectID: code,
    words,
    nameWords: words,
    needsQuery: true,
    tags,
    facets: { inStock: ['1'], approvalStatus: ['1'] },
    numbers: { price, percentageDiscount: 0, sizeRank: 0 },
    attributes(origin) {
      const [square, tall] = ['0', 'card'].map(
        (design) => `${origin}/pictures/gift-card/${brand}/any/${design}.png`,
      );
      return {
        name,
        concept,
        manufacturerName: concept,
        price,
        wasPrice: price,
        '345WX345H': square,
        '505WX316H': square,
        '410WX554H': tall,
        '296WX400H': tall,
        '333WX493H': tall,
        '50WX50H': square,
        thumbnailImg: square,
        approvalStatus: 1,
        inStock: 1,
        itemType: 'egiftcard',
      };
    },
  };
}
