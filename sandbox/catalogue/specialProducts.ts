import { concepts } from '../data/concepts';
import { type Text, textOf } from '../data/countries';
import { likeness } from './likeness';
import type { ColorVariant, Product } from './Product';
import { promotions } from './promotionOf';

/** What makes a product more than one of many. The other products that it names, it names by their codes. */
export interface Specials {
  readonly role: Role;
  /** The same product in other sizes, each a product of its own. */
  readonly twins?: {
    readonly type: 'VARIANTS' | 'PLUS_SIZE' | 'REGULAR_SIZE';
    readonly codes: readonly string[];
  };
  /** Its name among such twins. */
  readonly sizeName?: Text;
  /** The pieces of the set that it heads. */
  readonly members?: readonly { readonly code: string; readonly quantity: number }[];
  /** The price of the whole bundle in dirhams, and all that belongs to it. */
  readonly bundle?: { readonly price: number; readonly codes: readonly string[] };
}

/** A role's place here is its product's number; the badge tells a shopper what to expect. */
const badges = {
  colorsAndSizes: 'Top rated|الأعلى تقييمًا',
  plain: 'Essential|أساسي',
  soldOut: 'Back soon|يعود قريبًا',
  lowStock: 'Last few|آخر القطع',
  pricedBySize: 'Price by size|السعر حسب المقاس',
  groupedSizes: 'Three sizes|ثلاثة أحجام',
  set: 'Set|طقم',
  bundle: 'Bundle|باقة',
  promotion: 'Multi-buy|وفّر مع قطعتين',
  video: 'Video|فيديو',
  liveStock: 'From our warehouse|من مستودعنا',
  /** Only the furniture brands have it: they deliver it themselves, on a chosen day. */
  large: 'Scheduled delivery|توصيل مجدول',
  /** A set that is only sold piece by piece. */
  composite: 'Build your own|كوّن طقمك',
  // These are reached through the ones above.
  groupedMedium: '',
  groupedLarge: '',
  bundlePartner: '',
  plusSize: '',
  /** In sizes of which only the warehouse knows the stock. A new role comes last: its place is in its code. */
  liveSizes: 'Warehouse sizes|مقاسات من المستودع',
};
export type Role = keyof typeof badges;
const roles = Object.keys(badges) as Role[];

const furnitureBrands = ['quillon', 'karvel'];
const digits = (value: number) => String(value).padStart(2, '0');
const productCode = (concept: string, role: Role) =>
  `${11 + Object.keys(concepts).indexOf(concept)}90${digits(roles.indexOf(role))}`;

/** The code by which a brand's special product is opened: that of its first colour. */
export const specialCode = (concept: string, role: Role): string => `${productCode(concept, role)}01`;

const itemTypes: Partial<Record<Role, string>> = { set: 'modular', composite: 'composite' };
export const itemTypeOf = ({ specials }: Product): string => (specials && itemTypes[specials.role]) ?? '';

/** What is sold out is still for sale: the shopper can ask to be told of its return. */
export const isPurchasable = ({ specials }: Product): boolean => specials?.role !== 'composite';

/** The others fill lists and rails, which journeys know by heart. This one is found by its code. */
export const isListed = ({ specials }: Product): boolean => specials?.role !== 'liveSizes';

/** The others are reached through these. */
export const isShownOnHome = ({ specials }: Product): boolean => !!specials && badges[specials.role] !== '';

interface Recipe extends Omit<Specials, 'role'> {
  readonly from: Product;
  readonly colorCount?: number;
  /** Of each size in turn, or of each colour without sizes; the last level repeats. */
  readonly stock?: readonly number[];
  readonly sizes?: readonly string[];
  /** Each size costs so much more than the one before. */
  readonly priceStep?: number;
  readonly change?: Partial<Product>;
}

function makeProduct(role: Role, recipe: Recipe): Product {
  const { from, colorCount = 1, stock = [25], sizes: names, priceStep, change, ...specials } = recipe;
  const code = productCode(from.concept, role);
  const level = (place: number) => stock[Math.min(place, stock.length - 1)];
  const colors = from.colors.slice(0, colorCount).map(({ color, sizes: own }, row): ColorVariant => {
    const colorCode = code + digits(row + 1);
    const sizes = (names ?? own.map(({ size }) => size)).map((size, column) => ({
      code: colorCode + digits(column + 1),
      size,
      stock: level(column),
      ...(priceStep && { price: from.wasPrice + column * priceStep }),
    }));
    const total = sizes.length > 0 ? sizes.reduce((sum, size) => sum + size.stock, 0) : level(row);
    return { code: colorCode, color, sizes, stock: total };
  });
  const inLanguage = (language: keyof Text, name: string) =>
    specials.sizeName ? `${name} – ${specials.sizeName[language]}` : name;
  return {
    ...from,
    code,
    name: {
      en: inLanguage('en', `Studio ${from.name.en}`),
      ar: inLanguage('ar', `${from.name.ar} من ستوديو`),
    },
    price: from.wasPrice,
    maker: concepts[from.concept].name,
    badge: badges[role]
      ? { code: role, title: textOf(badges[role]), style: 'black', corner: '2' }
      : undefined,
    // Too old and too little known to crowd the usual rails.
    age: 200,
    rating: 4.4,
    reviews: 3,
    colors,
    specials: { role, ...specials },
    ...change,
  };
}

const hasSizes = ({ colors }: Product) => colors[0].sizes.length > 0;
const hasColors = ({ colors }: Product) => colors.length > 1;
const isSimple = (product: Product) => !hasSizes(product) && product.wasPrice > 40;
const isClothes = ({ kind }: Product) => kind.sizes === 'clothes';
/** Children have ages in place of larger sizes. */
const hasPlusSizes = ({ colors }: Product) => colors[0].sizes.some(({ size }) => size === 'XL');
/** More of it costs more, while a larger shoe does not. */
const growsInPrice = ({ kind }: Product) => /^(rug|poster|luggage|volume)$/.test(kind.sizes);
const isInStock = ({ colors: [{ sizes, stock }] }: Product) =>
  stock > 4 && sizes.every((size) => size.stock > 0);

/** What a shopper builds such a thing of: each of another model, the most alike first. */
function modulesOf(whole: Product, goods: readonly Product[]): Specials['members'] {
  const others = goods
    .filter((product) => product.model !== whole.model && isInStock(product))
    .sort((a, b) => likeness(b, whole) - likeness(a, whole));
  return others
    .filter(({ model }, place) => others.findIndex((other) => other.model === model) === place)
    .slice(0, 4)
    .map(({ colors }) => ({ code: colors[0].code, quantity: 1 }));
}

/** The "Studio" range: one product for everything that a product's page can do, modelled on the brand's own goods. */
export function specialProducts(goods: readonly Product[]): Product[] {
  const [{ concept }] = goods;
  const code = (role: Role) => specialCode(concept, role);
  const taken: Product[] = [];
  /** The first product that meets the most wishes, of a kind not yet taken where there is one. */
  function take(...wishes: ((product: Product) => boolean)[]): Product {
    const isNewKind = ({ kind }: Product) => !taken.some((other) => other.kind === kind);
    const [found] = [...wishes, isNewKind].reduce(
      (left, wish) => (left.some(wish) ? left.filter(wish) : left),
      goods.filter((product) => !taken.includes(product)),
    );
    taken.push(found);
    return found;
  }

  const sized = take(hasSizes, hasColors, isClothes, ({ colors }) => colors.length > 2);
  const grouped = take(isSimple);
  const group = (sizeName: string, extra: number): Recipe => ({
    from: { ...grouped, wasPrice: grouped.wasPrice + extra },
    sizeName: textOf(sizeName),
    twins: { type: 'VARIANTS', codes: [code('groupedSizes'), code('groupedMedium'), code('groupedLarge')] },
  });
  const pair = [take(isSimple), take(hasSizes, hasColors)];
  const bundle = {
    price: ((pair[0].wasPrice + pair[1].wasPrice) * (100 - promotions.bundle.percent)) / 100,
    codes: [code('bundle'), code('bundlePartner')],
  };
  const [set, composite] = [take(isSimple), take(isSimple)];
  const members = [hasSizes, hasColors, isSimple, isSimple, isSimple].map((wish, place) => ({
    code: take(isInStock, (product) => likeness(product, set) > 0, wish).colors[0].code,
    quantity: place === 2 ? 2 : 1,
  }));
  // What the brand delivers itself is chosen from the start.
  if (furnitureBrands.includes(concept)) members[members.length - 1] = { code: code('large'), quantity: 1 };

  const recipes: Partial<Record<Role, Recipe | false>> = {
    colorsAndSizes: {
      from: sized,
      colorCount: 3,
      stock: [25, 4, 25, 0, 25],
      twins: hasPlusSizes(sized) ? { type: 'PLUS_SIZE', codes: [code('plusSize')] } : undefined,
      change: { price: Math.round(sized.wasPrice * 0.75), rating: 4.6, reviews: 48 },
    },
    plain: { from: take(isSimple), change: { rating: 0, reviews: 0 } },
    soldOut: { from: take(isSimple), stock: [0] },
    lowStock: { from: take(isSimple), stock: [2] },
    pricedBySize: { from: take(hasSizes, growsInPrice), priceStep: 20 },
    groupedSizes: group('Small|حجم صغير', 0),
    set: { from: set, members },
    bundle: { from: pair[0], bundle },
    promotion: { from: take(isSimple, hasColors), colorCount: 2 },
    video: { from: take(isSimple) },
    liveStock: { from: take(isSimple, hasColors), colorCount: 2, stock: [3, 0] },
    large: furnitureBrands.includes(concept) && {
      from: take(({ kind }) => kind.code === 'sofa', hasColors),
      colorCount: 2,
    },
    composite: { from: composite, members: modulesOf(composite, goods) },
    groupedMedium: group('Medium|حجم متوسط', 20),
    groupedLarge: group('Large|حجم كبير', 40),
    bundlePartner: { from: pair[1], colorCount: 2, bundle },
    plusSize: hasPlusSizes(sized) && {
      from: sized,
      sizes: ['2XL', '3XL', '4XL'],
      sizeName: textOf('Plus|مقاسات كبيرة'),
      twins: { type: 'REGULAR_SIZE', codes: [code('colorsAndSizes')] },
    },
    liveSizes: { from: take(hasSizes, hasColors), colorCount: 2, stock: [5, 0, 12] },
  };
  return roles.flatMap((role) => (recipes[role] ? makeProduct(role, recipes[role]) : []));
}
