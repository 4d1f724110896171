import { concepts } from '../data/concepts';
import { type Text, textOf } from '../data/countries';
import type { Product } from './Product';

export interface Promotion {
  readonly code: string;
  readonly title: Text;
  /** How many pieces earn it together; they may be of different products. */
  readonly pieces: number;
  readonly percent: number;
}

export const promotions = {
  pair: { code: 'PAIR25', title: textOf('Buy 2 and save 25%|اشترِ قطعتين ووفّر 25%'), pieces: 2, percent: 25 },
  extra: { code: 'EXTRA10', title: textOf('Extra 10% off|خصم إضافي 10%'), pieces: 1, percent: 10 },
  bundle: {
    code: 'STUDIO20',
    title: textOf('Studio bundle, 20% off|باقة ستوديو بخصم 20%'),
    pieces: 2,
    percent: 20,
  },
  /** For large items of two colours. Only the basket tells of it: each of them costs what it says everywhere else. */
  suite: {
    code: 'SUITE15',
    title: textOf('Two colours, 15% off|لونان بخصم 15%'),
    pieces: 2,
    percent: 15,
  },
} satisfies Record<string, Promotion>;

/** Each brand sells a bundle of its own: the group's shop finds a bundle's products by the promotion's title. */
const bundles = new Map(
  Object.entries(concepts).map(([concept, { name }]): [string, Promotion] => [
    concept,
    {
      ...promotions.bundle,
      code: `${promotions.bundle.code}-${concept}`,
      title: {
        en: `${name.en} ${promotions.bundle.title.en}`,
        ar: `${name.ar}: ${promotions.bundle.title.ar}`,
      },
    },
  ]),
);

const byRemainder: Readonly<Record<number, Promotion>> = { 3: promotions.pair, 5: promotions.extra };

/** What the basket takes off a product. Goods that are reduced already have no promotion. */
export function promotionOf({ code, concept, price, wasPrice, specials }: Product): Promotion | undefined {
  if (specials?.bundle) return bundles.get(concept);
  if (specials) return specials.role === 'promotion' ? promotions.pair : undefined;
  return price < wasPrice ? undefined : byRemainder[Number(code) % 7];
}
