import { concepts } from '../data/concepts';
import type { Text } from '../data/countries';
import { makes } from './makes';
import type { Product } from './Product';
import { prints } from './prints';

type Unnamed = Omit<Product, 'name'>;

/** A word for those who wear the goods of a department, where one is usual. */
const wearers: Readonly<Record<string, Text>> = {
  maternity: { en: 'Maternity', ar: 'للحوامل' },
  men: { en: "Men's", ar: 'للرجال' },
  girls: { en: "Girls'", ar: 'للبنات' },
  boys: { en: "Boys'", ar: 'للأولاد' },
  kids: { en: "Kids'", ar: 'للأطفال' },
  toddler: { en: 'Toddler', ar: 'للصغار' },
  newborn: { en: 'Newborn', ar: 'لحديثي الولادة' },
  baby: { en: 'Baby', ar: 'للرضع' },
};
const wornByAll = /^(clothes|shoes)$/;
const wornByChildren = /^(backpack|purse|hat|cap|socks)$/;

const join = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

function nameOf({ department: { code }, kind, model, print }: Unnamed, material: Text): Text {
  const isWorn =
    wornByAll.test(kind.sizes) || (/^(girls|boys|kids)$/.test(code) && wornByChildren.test(kind.code));
  const wearer = isWorn ? wearers[code] : undefined;
  return {
    en: join(wearer?.en, prints[print]?.en, material.en, model.en),
    ar: join(model.ar, material.ar, prints[print]?.ar, wearer?.ar),
  };
}

/** What a product can be made of, its own material first. Each brand has its favourites, as some share a store. */
function materialsFor({ concept, kind, material }: Unnamed): Text[] {
  const all = makes[kind.make];
  const start = (all.indexOf(material) + Object.keys(concepts).indexOf(concept)) % all.length;
  return [...all.slice(start), ...all.slice(0, start)];
}

/** Names the goods of a brand. Where two would share a name, the one that is longer in the shop is made of something else. */
export function withOwnNames(products: readonly Unnamed[]): Product[] {
  const taken = new Set<string>();
  const named = new Map<Unnamed, Product>();
  for (const product of [...products].sort((a, b) => a.age - b.age)) {
    const materials = materialsFor(product);
    const material = materials.find((other) => !taken.has(nameOf(product, other).en)) ?? materials[0];
    const name = nameOf(product, material);
    taken.add(name.en);
    named.set(product, { ...product, material, name });
  }
  return products.flatMap((product) => named.get(product) ?? []);
}
