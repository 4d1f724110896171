import { badgesOf, discountOf } from '../catalogue/badgesOf';
import { lookOf } from '../catalogue/lookOf';
import { onItsOwn } from '../catalogue/onItsOwn';
import type { ColorVariant, Product } from '../catalogue/Product';
import { pictureUrl, swatchUrl } from '../catalogue/pictureUrl';
import { prints } from '../catalogue/prints';
import { promotionOf } from '../catalogue/promotionOf';
import { random } from '../catalogue/random';
import { sizeFacet, sizeName } from '../catalogue/sizes';
import { isListed, itemTypeOf } from '../catalogue/specialProducts';
import { warehousesOf } from '../catalogue/warehousesOf';
import { concepts } from '../data/concepts';
import type { Text } from '../data/countries';
import type { Category, Department } from '../data/departments';
import { localAmount } from '../price';
import type { Storefront } from '../storefront';
import { wordsOf } from './matching';
import type { SearchRecord } from './SearchRecord';
import { traitsOf } from './traitsOf';

/** A key with its languages: "color.en", "color.ar". */
const inBoth = (key: string, ...texts: readonly Text[]) =>
  Object.fromEntries(
    (['en', 'ar'] as const).map((language) => [`${key}.${language}`, texts.map((text) => text[language])]),
  );

const sizesInStock = ({ sizes }: ColorVariant) =>
  sizes.filter(({ stock }) => stock > 0).map(({ size }) => size);
/** A product page links to a size by the name that it has there. */
const linkedSizes = (variant: ColorVariant) =>
  sizesInStock(variant).flatMap((size) => [size, sizeName(size, 'ar')]);
/** All sizes of a product are of one sort. "S" and "50 ml" share a facet, so both have it for each language. */
function sizeFacets(variant: ColorVariant): SearchRecord['facets'] {
  const [first] = variant.sizes;
  const names = sizesInStock(variant).map((size) => ({ en: size, ar: sizeName(size, 'ar') }));
  return first ? inBoth(sizeFacet(first.size), ...names) : {};
}

type Store = Pick<Storefront, 'concept' | 'country'>;

/** Listings draw a category's link as its picture, the same for all brands of a store: they share the facet. */
function categoryPicture({ concept }: Store, { categories }: Department, category: Category): string {
  return `/pictures/wide-tile/${concept}/${category.icon}/${categories.indexOf(category)}.png`;
}

const wordsIn = (...texts: readonly Text[]) => wordsOf(texts.map(({ en, ar }) => `${en} ${ar}`).join(' '));

/** Links name a promotion by its title or by its code. */
function promotionNames(product: Product): Text[] {
  const promotion = promotionOf(product);
  return promotion ? [promotion.title, { en: promotion.code, ar: promotion.code }] : [];
}

/** Below 400 dirhams: nobody needs a second sofa soon. */
const isWorthBuyingAgain = ({ price }: Product) => price < 400;
const buyAgainBadge = { code: 'buy-it-again', visibility: false, invisible: 'BUYITAGAIN', position: '' };

function recordOf(product: Product, variant: ColorVariant, store: Store): SearchRecord {
  const { country } = store;
  const { department, category, name, maker, model, kind, print, specials } = product;
  const concept = concepts[product.concept].name;
  const price = localAmount(country, product.price);
  const wasPrice = localAmount(country, product.wasPrice);
  const badges = badgesOf(product);
  const path = [department, category];
  const inStock = variant.stock > 0 ? 1 : 0;
  const record: SearchRecord = {
    objectID: variant.code,
    words: [
      variant.code,
      ...(isListed(product)
        ? wordsIn(name, maker, concept, variant.color.name, ...path.map((step) => step.name))
        : []),
    ],
    nameWords: wordsIn(name),
    needsQuery: !isListed(product),
    stocked: (book) => {
      if (!book.knows(product.code)) return record;
      const today = book.stocked({ product, variant });
      return recordOf(today.product, today.variant, store);
    },
    // The sister brand of one country is known by the other's name here.
    tags: [product.concept === 'elphin' ? 'nimbra' : product.concept],
    facets: {
      inStock: [String(inStock)],
      approvalStatus: ['1'],
      allCategories: path.map(({ code }) => code),
      ...inBoth(
        'categoryFacetValue',
        ...path.map((step) => {
          const picture = categoryPicture(
            store,
            department,
            step === category ? category : department.categories[0],
          );
          return {
            en: `${step.code}#${step.name.en}#false#${picture}`,
            ar: `${step.code}#${step.name.ar}#false#${picture}`,
          };
        }),
      ),
      ...inBoth('badge.title', ...badges.map(({ title }) => title)),
      ...(variant.color.family && inBoth('color', variant.color.family)),
      ...inBoth('manufacturerName', maker),
      ...inBoth('concept', concept),
      ...inBoth('type', model),
      ...inBoth('allPromotions', ...promotionNames(product)),
      ...Object.assign({}, ...traitsOf(product).map(([key, value]) => inBoth(key, value))),
      'badge.invisible': isWorthBuyingAgain(product) ? [buyAgainBadge.invisible] : [],
      ...(print && inBoth('pattern', onItsOwn(prints[print]))),
      ...sizeFacets(variant),
    },
    unlisted: { ...inBoth('color', variant.color.name), sizeAll: linkedSizes(variant) },
    // A product's rank is how many of its sizes are sold out.
    numbers: {
      price,
      percentageDiscount: discountOf(product),
      sizeRank: variant.sizes.filter(({ stock }) => stock === 0).length,
    },
    attributes: (origin) => {
      const picture = (size: Parameters<typeof pictureUrl>[2]) =>
        pictureUrl(origin, { product, variant }, size);
      return {
        name,
        concept,
        manufacturerName: maker,
        color: variant.color.name,
        price,
        wasPrice,
        employeePrice: localAmount(country, Math.round(product.price * 0.85)),
        percentageDiscount: discountOf(product),
        showMoreColor: product.colors.length > 1,
        '345WX345H': picture('345x345'),
        '505WX316H': picture('505x316'),
        '410WX554H': picture('410x554'),
        '296WX400H': picture('296x400'),
        '333WX493H': picture('333x493'),
        '50WX50H': picture('50x50'),
        thumbnailImg: picture('50x50'),
        badge: [
          ...badges.map(({ code, title, style, corner }) => ({
            code,
            title,
            cssStyle: style,
            visibility: true,
            invisible: '',
            position: corner,
          })),
          ...(isWorthBuyingAgain(product) ? [buyAgainBadge] : []),
        ],
        sibiling: product.colors
          .filter((color) => color !== variant)
          .map((color) => ({
            code: color.code,
            colorCode: color.color.name,
            color: color.color.name.en,
            thumbnailImg: pictureUrl(origin, { product, variant: color }, '50x50'),
            shadeImageUrl: swatchUrl(origin, { variant: color }),
          })),
        childDetail: {
          childsDetails: variant.sizes.map(({ size, code, stock }) => ({
            [size]: { code, inStock: stock > 0 ? 1 : 0 },
          })),
        },
        approvalStatus: 1,
        inStock,
        stockWarehouseDetails: warehousesOf({ product, variant }, country),
        reviewAvgRating: { numberOfReview: product.reviews, avgProductRating: product.rating },
        isConceptDelivery: specials?.role === 'large',
        referencesAvailable: !!specials?.members,
        ...(specials?.bundle && {
          bundleDetails: { bundlePrice: localAmount(country, specials.bundle.price), quantity: 1 },
        }),
        allCategories: path.map(({ code }) => code),
        itemType: itemTypeOf(product),
        productType: kind.code,
        url: {
          [product.concept]: {
            en: `/en/${category.code.replace('-', '/')}/p/${variant.code}`,
            ar: `/ar/${category.code.replace('-', '/')}/p/${variant.code}`,
          },
        },
      };
    },
  };
  return record;
}

/** Counts in how many ways a tile could be taken for an earlier one of another product in the same place. */
function twinCounter() {
  const owners = new Map<string, string>();
  return (place: string, { code, name }: Product, look: string): number => {
    const [nameKey, lookKey] = [`${place} ${name.en}`, `${place} ${look}`];
    const count = [nameKey, lookKey].filter((key) => (owners.get(key) ?? code) !== code).length;
    if (!owners.has(nameKey)) owners.set(nameKey, code);
    // A tile that is put off leaves its look to others.
    if (count === 0) owners.set(lookKey, code);
    return count;
  };
}

/**
 * One record per colour. First the main colours of all products, then their other colours, and last whatever looks or
 * is called like an earlier tile of its department or category. Every drawing comes once before any comes again.
 */
export function productRecords(products: readonly Product[], store: Store, city = ''): SearchRecord[] {
  const mixed = random(store.country + city).shuffled(products);
  const countTwins = twinCounter();
  const drawings = new Map<string, number>();
  const timesDrawn = (place: string) => {
    const times = drawings.get(place) ?? 0;
    drawings.set(place, times + 1);
    return times;
  };
  return [0, 1, 2, 3]
    .flatMap((turn) =>
      mixed.flatMap((product) => {
        const variant = product.colors[turn];
        if (!variant) return [];
        const { department, category, picture } = product;
        const look = lookOf(product, variant);
        const rank = [
          countTwins(department.code, product, look) + countTwins(category.code, product, look),
          turn,
          ...[category.code, department.code, 'shop'].map((place) =>
            timesDrawn(`${turn} ${picture} ${place}`),
          ),
        ];
        return { record: recordOf(product, variant, store), rank };
      }),
    )
    .sort((a, b) => {
      const place = a.rank.findIndex((value, at) => value !== b.rank[at]);
      return place < 0 ? 0 : a.rank[place] - b.rank[place];
    })
    .map(({ record }) => record);
}

/** How the copies of the product index are sorted, by the end of their names. */
export const sortings: Readonly<Record<string, (product: Product) => number>> = {
  _by_desc_createDate: ({ age }) => age,
  _by_desc_percentageDiscount: (product) => -discountOf(product),
  _by_desc_employeeDiscount: (product) => -discountOf(product),
  _by_asc_price: ({ price }) => price,
  _by_desc_price: ({ price }) => -price,
  _by_asc_BSR: ({ reviews }) => -reviews,
};
