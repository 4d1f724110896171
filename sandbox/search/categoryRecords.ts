import { type Text, textOf } from '../data/countries';
import { departmentsOf } from '../data/departments';
import type { Storefront } from '../storefront';
import { wordsOf } from './matching';
import type { SearchRecord } from './SearchRecord';

interface Entry {
  readonly code: string;
  readonly name: Text;
}

/** Shoes name the facets of their listing themselves, and not in their order; the others take the app's. */
const shoeFacets = [
  { name: 'color', title: textOf('Colour|اللون'), priority: 2 },
  { name: 'sizeNumeric', title: textOf('Shoe size|مقاس الحذاء'), priority: 1 },
  { name: 'percentageDiscount', title: textOf('Discount|الخصم'), priority: 4 },
  { name: 'manufacturerName', title: textOf('Brand|العلامة التجارية'), priority: 3 },
].map((facet) => ({ ...facet, collapsed: false, className: '', maxThreshold: 10 }));

/** The facets that shoppers use most. */
const ranking = (language: string) =>
  [`color.${language}`, `sizeSystem.${language}`, `type.${language}`, 'percentageDiscount'].map(
    (facetName) => ({ facetName }),
  );

const introduction = ({ en, ar }: Text): Text => ({
  en: `${en}: this season's favourites and the pieces that stay.`,
  ar: `${ar}: المفضلة لهذا الموسم والقطع التي تدوم.`,
});

/** Departments and their categories, in the order in which the shop lists them. */
export function categoryRecords({
  concept,
  country,
}: Pick<Storefront, 'concept' | 'country'>): SearchRecord[] {
  const recordOf = (path: readonly Entry[], displayOrder: number): SearchRecord => {
    const { code, name } = path[path.length - 1];
    const [{ code: firstLevelCategoryCode }] = path;
    return {
      objectID: code,
      words: wordsOf(`${name.en} ${name.ar}`),
      tags: [concept],
      facets: { firstLevelCategoryCode: [firstLevelCategoryCode], level: [String(path.length)] },
      numbers: { displayOrder, level: path.length },
      attributes: () => ({
        name,
        desc: path.length === 1 ? introduction(name) : { en: '', ar: '' },
        metaDesc: introduction(name),
        pageTitle: name.en,
        breadcrumbs: path.map((step) => ({ code: step.code, name: step.name })),
        displayOrder,
        level: path.length,
        firstLevelCategoryCode,
        imageFormat: concept === 'vorn' ? 'PORTRAIT' : 'SQUARE',
        isBrand: false,
        url: `/c/${code}`,
        facets: code.endsWith('-shoes') ? shoeFacets : [],
        analytics: { en: ranking('en'), ar: ranking('ar') },
      }),
    };
  };
  return departmentsOf(concept, country).flatMap((department, place) => [
    recordOf([department], place + 1),
    ...department.categories.map((category, row) => recordOf([department, category], row + 1)),
  ]);
}
