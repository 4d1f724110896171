import { ConfigHelper } from '#/config/ConfigHelper';
import { FilterKeys } from './FilterKeys';
import { ProductCategory } from './models/ProductCategory';
import type { FacetValues } from './SearchAnswer';
import type { SearchRequest } from './SearchRequest';

/** Stands for the category of a search that has none. */
export const noCategory = 'noncategory';

/** The departments of the brands inside the multi-brand store. */
const isOfTheBrands = (id: string) => id.startsWith('ds');

/** A value reads "id#title#hidden#link". */
function isApplicableCategory(value: string, categoryId: string): boolean {
  if (value.split('#')[2] !== 'false') return false;
  if (isOfTheBrands(value) && !ConfigHelper.isSupportUniversalBasket) return false;
  return categoryId === noCategory || isOfTheBrands(value) === isOfTheBrands(categoryId);
}

/** The categories behind the values of the category facet. */
export const facetCategories = {
  extractRequestCategoryId: ({ categoryId, facets = [] }: SearchRequest): string =>
    categoryId || facets.filter(({ key }) => key === FilterKeys.AllCategories).at(-1)?.value || noCategory,
  isApplicableCategory,
  /** The fullest first. Outside a category, one of each name. */
  extractTopCategories: (values: FacetValues, categoryId: string, limit?: number): ProductCategory[] =>
    Object.entries(values)
      .filter(([value]) => isApplicableCategory(value, categoryId))
      .sort(([, a], [, b]) => b - a)
      .map(([value, count]) => {
        const [id, title, flag, url = ''] = value.split('#');
        return Object.assign(new ProductCategory(id, title, count), { flag, url });
      })
      .filter(
        ({ title }, place, all) =>
          categoryId !== noCategory || all.findIndex((other) => other.title === title) === place,
      )
      .slice(0, limit || 5),
  /** By its beginning: "women-tops" contains "men" too. */
  isSubCategoryOf: (parentId: string, id: string): boolean =>
    id.startsWith(`${parentId}-`) && !id.slice(parentId.length + 1).includes('-'),
  isTopLevelCategory: (id: string): boolean => !id.includes('-'),
};
