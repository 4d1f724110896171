import { concepts } from '../data/concepts';
import type { Category, Department } from '../data/departments';
import { kindsIn } from './assortments';
import { brandsOf } from './brands';
import type { Color } from './colors';
import { type Design, designsOf } from './designsOf';
import { withOwnNames } from './ownNames';
import type { Badge, ColorVariant, Product } from './Product';
import { type Random, random } from './random';
import { type Audience, sizesOf } from './sizes';

/** With their colours they fill more than one page of a listing. */
const perCategory = 15;

/** Departments for a certain audience. */
const audiences: Readonly<Record<string, Audience>> = {
  women: 'women',
  maternity: 'women',
  men: 'men',
  girls: 'kids',
  boys: 'kids',
  kids: 'kids',
  toddler: 'kids',
  newborn: 'babies',
  baby: 'babies',
};

const printsFor: Readonly<Record<Audience, readonly string[]>> = {
  adults: ['stripes', 'dots', 'checks'],
  women: ['flowers', 'stripes', 'dots', 'checks'],
  men: ['stripes', 'checks', 'pinstripes'],
  kids: ['stars', 'stripes', 'dots', 'checks'],
  babies: ['stars', 'dots', 'stripes'],
};

const badge = (code: string, en: string, ar: string, style: string): Badge => ({
  code,
  title: { en, ar },
  style,
  corner: '3',
});
const badges = {
  new: badge('new', 'New', 'جديد', 'green-new'),
  best: badge('bestseller', 'Bestseller', 'الأكثر مبيعًا', 'black'),
  online: badge('online', 'Online only', 'حصري أونلاين', 'blue-online'),
  clearance: badge('clearance', 'Clearance', 'تصفية', 'orange-clearance'),
};

const digits = (value: number, count: number) => String(value).padStart(count, '0');

/** Ends in 9, as prices do; large ones by the ten. */
function niceAmount(amount: number): number {
  const step = amount > 500 ? 50 : 10;
  return Math.max(9, Math.round(amount / step) * step - 1);
}

/** An average that so many whole stars can really have. */
function ratingOf(chance: Random, reviews: number): number {
  const stars = Math.round((3.2 + chance.next() * 1.8) * reviews);
  return Math.round((stars / reviews) * 10) / 10;
}

function stockOf(chance: Random): number {
  const luck = chance.next();
  if (luck < 0.07) return 0;
  return luck < 0.18 ? 1 + chance.below(3) : 5 + chance.below(60);
}

function makeColors(
  chance: Random,
  palette: readonly Color[],
  productCode: string,
  sizes: readonly string[],
) {
  // One product in twenty-five is sold out altogether.
  const isSoldOut = chance.next() < 0.04;
  return palette.map((color, row): ColorVariant => {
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
  const brands = brandsOf(concept);

  const makeProduct = (department: Department, category: Category, design: Design, code: string) => {
    const audience = audiences[department.code] ?? 'adults';
    const { kind, model, material, print, picture, colors } = design;
    const sizes = sizesOf(kind.sizes, audience);
    const [low, high] = kind.prices;
    const isSmall = audience === 'kids' || audience === 'babies';
    const wasPrice = niceAmount((low + (high - low) * chance.next() ** 1.6) * (isSmall ? 0.6 : 1));
    const luck = chance.next();
    const isClearance = luck < 0.04;
    const reduction = isClearance ? 0.6 : luck < 0.34 ? chance.pick([0.1, 0.2, 0.25, 0.3, 0.4, 0.5]) : 0;
    const age = chance.below(300);
    const reviews = chance.next() < 0.3 ? 0 : 1 + Math.floor(chance.next() ** 3 * 240);
    return {
      code,
      model,
      material,
      print,
      picture,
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
      rating: reviews > 0 ? ratingOf(chance, reviews) : 0,
      reviews,
      age,
      colors: makeColors(chance, colors, code, sizes),
    };
  };

  const products = categories.flatMap(({ department, category }, row) => {
    const audience = audiences[department.code] ?? 'adults';
    const printNames = printsFor[department.code === 'girls' ? 'women' : audience];
    return designsOf(chance, kindsIn(category), printNames, perCategory).map((design, column) =>
      makeProduct(department, category, design, brandNumber + digits(row, 2) + digits(column, 2)),
    );
  });
  return withOwnNames(products);
}
