import type { Text } from '../data/countries';
import { departmentsOf } from '../data/departments';
import type { Storefront } from '../storefront';
import type { SearchRecord } from './SearchRecord';

interface Entry {
  readonly code: string;
  readonly name: Text;
}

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
      words: `${name.en} ${name.ar}`.toLowerCase(),
      tags: [concept],
      facets: { firstLevelCategoryCode: [firstLevelCategoryCode], level: [String(path.length)] },
      numbers: { displayOrder, level: path.length },
      attributes: () => ({
        name,
        desc: name,
        metaDesc: name,
        pageTitle: name.en,
        breadcrumbs: path.map((step) => ({ code: step.code, name: step.name })),
        displayOrder,
        level: path.length,
        firstLevelCategoryCode,
        imageFormat: concept === 'vorn' ? 'PORTRAIT' : 'SQUARE',
        isBrand: false,
        url: `/c/${code}`,
        facets: [],
        analytics: { en: [], ar: [] },
      }),
    };
  };
  return departmentsOf(concept, country).flatMap((department, place) => [
    recordOf([department], place + 1),
    ...department.categories.map((category, row) => recordOf([department, category], row + 1)),
  ]);
}
