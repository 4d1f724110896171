import { concepts } from '../data/concepts';
import type { Text } from '../data/countries';
import type { Category, Department } from '../data/departments';
import { kindsIn } from './assortments';
import { brandsOf } from './brands';
import { palettes } from './colors';
import type { Kind } from './kinds';
import { makes } from './makes';
import type { Badge, ColorVariant, Product } from './Product';
import { prints } from './prints';
import { type Random, random } from './random';
import { type Audience, sizesOf } from './sizes';

const goal = 320;

/** Departments for a certain audience, with a word for the goods' names where one is usual. */
const audiences: Readonly<Record<string, readonly [Audience, Text?]>> = {
  women: ['women'],
  maternity: ['women', { en: 'Maternity', ar: 'للحوامل' }],
  men: ['men', { en: "Men's", ar: 'للرجال' }],
  girls: ['kids', { en: "Girls'", ar: 'للبنات' }],
  boys: ['kids', { en: "Boys'", ar: 'للأولاد' }],
  kids: ['kids', { en: "Kids'", ar: 'للأطفال' }],
  toddler: ['kids', { en: 'Toddler', ar: 'للصغار' }],
  newborn: ['babies', { en: 'Newborn', ar: 'لحديثي الولادة' }],
  baby: ['babies', { en: 'Baby', ar: 'للرضع' }],
};

const printsFor: Readonly<Record<Audience, readonly string[]>> = {
  adults: ['stripes', 'dots', 'checks'],
  women: ['flowers', 'stripes', 'dots', 'checks'],
  men: ['stripes', 'checks', 'pinstripes'],
  kids: ['stars', 'stripes', 'dots', 'checks'],
  babies: ['stars', 'dots', 'stripes'],
};
/** Goods of these makes can carry a print. */
const printable = /^(cloth|jersey|flowing|upholstery)$/;
const plain = /^(sofa|armchair|bed|trousers|socks|curtain)$/;

const badge = (code: string, en: string, ar: string, style: string): Badge => ({
  code,
  title: { en, ar },
  style,
});
const badges = {
  new: badge('new', 'New', 'جديد', 'green-new'),
  best: badge('bestseller', 'Bestseller', 'الأكثر مبيعًا', 'black'),
  online: badge('online', 'Online only', 'حصري أونلاين', 'blue-online'),
  clearance: badge('clearance', 'Clearance', 'تصفية', 'orange-clearance'),
};

const digits = (value: number, count: number) => String(value).padStart(count, '0');
const join = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

/** Ends in 9, as prices do; large ones by the ten. */
function niceAmount(amount: number): number {
  const step = amount > 500 ? 50 : 10;
  return Math.max(9, Math.round(amount / step) * step - 1);
}

function stockOf(chance: Random): number {
  const luck = chance.next();
  if (luck < 0.07) return 0;
  return luck < 0.18 ? 1 + chance.below(3) : 5 + chance.below(60);
}

function makeColors(chance: Random, kind: Kind, productCode: string, sizes: readonly string[]) {
  const palette = chance.shuffled(palettes[kind.palette]);
  // One product in twenty-five is sold out altogether.
  const isSoldOut = chance.next() < 0.04;
  return palette.slice(0, 1 + chance.below(4)).map((color, row): ColorVariant => {
    const code = productCode + digits(row + 1, 2);
    const variants = sizes.map((size, column) => ({
      code: code + digits(column + 1, 2),
      size,
      stock: isSoldOut ? 0 : stockOf(chance),
    }));
    const stock =
      variants.length > 0 ? variants.reduce((sum, variant) => sum + variant.stock, 0) : stockOf(chance);
    return { code, color, sizes: variants, stock: isSoldOut ? 0 : stock };
  });
}

/**
 * Everything a brand sells. It is drawn from the tables beside this file with the brand's name as the seed, so a
 * product keeps its code, name, price and stock from start to start.
 */
export function makeCatalogue(concept: string, departments: readonly Department[]): Product[] {
  const chance = random(concept);
  const brandNumber = 11 + Object.keys(concepts).indexOf(concept);
  const categories = departments.flatMap((department) =>
    department.categories.map((category) => ({ department, category })),
  );
  const perCategory = Math.ceil(goal / categories.length);
  const brands = brandsOf(concept);
  const names = new Set<string>();

  const makeProduct = (department: Department, category: Category, kind: Kind, code: string): Product => {
    const [audience, word] = audiences[department.code] ?? ['adults'];
    const sizes = sizesOf(kind.sizes, audience);
    let look: Pick<Product, 'name' | 'model' | 'material' | 'print' | 'picture'>;
    do {
      const turn = chance.below(kind.models.length);
      const model = kind.models[turn];
      const material = chance.pick(makes[kind.make]);
      const hasPrint = printable.test(kind.make) && !plain.test(kind.code) && chance.next() < 0.45;
      const print = hasPrint ? chance.pick(printsFor[department.code === 'girls' ? 'women' : audience]) : '';
      const wearer = sizes.length > 0 && /^(clothes|shoes)$/.test(kind.sizes) ? word : undefined;
      look = {
        name: {
          en: join(wearer?.en, prints[print]?.en, material.en, model.en),
          ar: join(model.ar, material.ar, prints[print]?.ar, wearer?.ar),
        },
        model,
        material,
        print,
        picture: kind.pictures[turn % kind.pictures.length],
      };
    } while (names.has(look.name.en) && chance.next() < 0.9);
    names.add(look.name.en);

    const [low, high] = kind.prices;
    const isSmall = audience === 'kids' || audience === 'babies';
    const wasPrice = niceAmount((low + (high - low) * chance.next() ** 1.6) * (isSmall ? 0.6 : 1));
    const luck = chance.next();
    const isClearance = luck < 0.04;
    const reduction = isClearance ? 0.6 : luck < 0.34 ? chance.pick([0.1, 0.2, 0.25, 0.3, 0.4, 0.5]) : 0;
    const age = chance.below(300);
    const reviews = chance.next() < 0.3 ? 0 : 1 + Math.floor(chance.next() ** 3 * 240);
    return {
      ...look,
      code,
      concept,
      department,
      category,
      kind,
      maker: chance.next() < 0.6 ? brands[0] : chance.pick(brands),
      price: reduction > 0 ? Math.max(5, Math.round(wasPrice * (1 - reduction))) : wasPrice,
      wasPrice,
      badge: isClearance
        ? badges.clearance
        : age < 30
          ? badges.new
          : reviews > 150
            ? badges.best
            : luck > 0.94
              ? badges.online
              : undefined,
      rating: reviews > 0 ? Math.round((3.2 + chance.next() * 1.8) * 10) / 10 : 0,
      reviews,
      age,
      colors: makeColors(chance, kind, code, sizes),
    };
  };

  return categories.flatMap(({ department, category }, row) => {
    const kinds = kindsIn(category);
    return Array.from({ length: perCategory }, (_, column) =>
      makeProduct(
        department,
        category,
        kinds[column % kinds.length],
        brandNumber + digits(row, 2) + digits(column, 2),
      ),
    );
  });
}
