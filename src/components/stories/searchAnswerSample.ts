import { type SampleWare, samplePicture } from './samplePictures';

/** Shopper group, category, sub-categories. */
const wardrobes: Record<string, Record<string, readonly string[]>> = {
  Women: {
    Tops: ['T-Shirts', 'Shirts', 'Blouses', 'Tunics', 'Tank Tops'],
    Bottoms: ['Trousers', 'Jeans', 'Skirts', 'Leggings'],
    Dresses: ['Maxi Dresses', 'Midi Dresses', 'Party Dresses'],
    Nightwear: ['Pyjamas', 'Robes'],
    Sportswear: ['Track Pants', 'Sports Tops'],
    Winterwear: ['Jackets', 'Cardigans', 'Coats'],
    Shoes: ['Trainers', 'Sandals', 'Heels'],
    Bags: ['Totes', 'Clutches'],
    Accessories: ['Scarves', 'Belts', 'Sunglasses'],
    Jewellery: ['Earrings', 'Necklaces'],
  },
  Men: {
    Tops: ['T-Shirts', 'Shirts', 'Polos'],
    Bottoms: ['Trousers', 'Jeans', 'Chinos'],
    Suits: ['Blazers', 'Waistcoats'],
    Nightwear: ['Pyjamas'],
    Sportswear: ['Track Pants'],
    Winterwear: ['Jackets', 'Hoodies'],
    Shoes: ['Trainers', 'Loafers'],
    Accessories: ['Ties', 'Wallets'],
  },
  Boys: {
    Tops: ['T-Shirts', 'Shirts', 'Polos'],
    Bottoms: ['Jeans', 'Shorts'],
    Nightwear: ['Pyjamas'],
    Winterwear: ['Jackets', 'Hoodies'],
    Shoes: ['Trainers', 'Sandals'],
    Accessories: ['Caps'],
  },
  Girls: {
    Tops: ['T-Shirts', 'Blouses'],
    Bottoms: ['Skirts', 'Leggings'],
    Dresses: ['Party Dresses', 'Pinafores'],
    Nightwear: ['Pyjamas'],
    Shoes: ['Sandals', 'Ballerinas'],
    Accessories: ['Hair Clips'],
  },
};

/** Each category as the titles that lead to it, the widest first. */
const paths = Object.entries(wardrobes)
  .flatMap(([group, categories]) => [
    [group],
    ...Object.entries(categories).flatMap(([category, below]) => [
      [group, category],
      ...below.map((title) => [group, category, title]),
    ]),
  ])
  .sort((one, other) => one.length - other.length);

const groupCounts = [6477, 3890, 1954, 1826];
const pictured = 89;

function facetEntry(path: readonly string[], place: number): [string, number] {
  const code = `vorn${path.map((title) => title.toLowerCase().replace(/\W/g, '')).join('-')}`;
  const picture = place < pictured ? [samplePicture('polo-shirt')] : [];
  const count = groupCounts[place] ?? 41 + 12 * (paths.length - 1 - place);
  return [[code, path.at(-1), false, ...picture].join('#'), count];
}

const hit = (objectID: string, name: string, ware: SampleWare) => ({
  '50WX50H': `https://images.shop.example/resize/h=50,w=50,q=85,fit=cover/${samplePicture(ware)}`,
  objectID,
  name: { en: name },
  concept: { en: 'vorn' },
});

const params = {
  attributesToHighlight: [],
  attributesToRetrieve: ['concept', '50WX50H', 'name'],
  facetFilters: ['inStock:1', 'approvalStatus:1'],
  facets: ['categoryFacetValue.en'],
  getRankingInfo: false,
  hitsPerPage: 5,
  numericFilters: ['price > 1', 'percentageDiscount > -1'],
  query: 'T',
  tagFilters: ['vorn'],
};

const written = (value: unknown) =>
  (Array.isArray(value) ? JSON.stringify(value) : String(value)).replace(/["<> ]/g, encodeURIComponent);

/** What the search service answers to the letter "T", and suggestions as the search screen shows them. */
export const searchAnswerSample = {
  nbHits: 14147,
  hits: [
    hit('6291100000011-White-White', 'Tipped Polo Shirt', 'polo-shirt'),
    hit('6291100000028-Green-Green', 'Tiered Midi Dress', 'midi-dress'),
    hit('6291100000035-Tan-Tan', 'Textured Tote Bag', 'tote-bag'),
  ],
  hitsPerPage: 5,
  query: 'T',
  page: 0,
  params: Object.entries(params)
    .map(([name, value]) => `${name}=${written(value)}`)
    .join('&'),
  exhaustiveNbHits: true,
  processingTimeMS: 8,
  nbPages: 200,
  facets: { 'categoryFacetValue.en': Object.fromEntries(paths.map(facetEntry)) },
  queryAfterRemoval: 'T',
  exhaustiveFacetsCount: true,
  SuggestionData: {
    categories: [
      { count: 123, id: 'men', title: 'Men' },
      { count: 123, id: 'women', title: 'Women' },
    ],
    products: [
      {
        id: '6291100000042-40718-Blue-Blue',
        name: 'Tamsik Active',
        concept: 'tamsik',
        thumbnail: samplePicture('running-shoes'),
      },
    ],
  },
};
