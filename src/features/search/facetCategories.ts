import { ConfigHelper } from '#/config/ConfigHelper';
import { FilterKeys } from './FilterKeys';
import { ProductCategory } from './models/ProductCategory';
import type { FacetValues } from './SearchAnswer';
import type { SearchRequest } from './SearchRequest';

/** Stands for the category of a search that has none. */
export const noCategory = 'noncategory';

/** A value reads "id#title#hidden#link", and a title may have a "#" of its own. */
const valuePattern = /^([^#]*)#(.*?)#(true|false)(?:#(.*))?$/s;

/** The departments of the brands inside the multi-brand store. */
const isOfTheBrands = (id: string) => id.startsWith('ds');

function isApplicableCategory({ id, flag }: ProductCategory, categoryId: string): boolean {
  if (flag !== 'false') return false;
  if (isOfTheBrands(id) && !ConfigHelper.isSupportUniversalBasket) return false;
  return categoryId === noCategory || isOfTheBrands(id) === isOfTheBrands(categoryId);
}

const isTopLevelCategory = (id: string): boolean => !id.includes('-');

/** A name stands for its fullest department, else for its only category: of several, none tells which it is. */
function isKnownByName({ id, title }: ProductCategory, place: number, all: readonly ProductCategory[]) {
  return isTopLevelCategory(id)
    ? all.findIndex((other) => other.title === title && isTopLevelCategory(other.id)) === place
    : all.every((other, at) => other.title !== title || at === place);
}

/** The categories behind the values of the category facet. */
export const facetCategories = {
  extractRequestCategoryId: ({ categoryId, facets = [] }: SearchRequest): string =>
    categoryId || facets.filter(({ key }) => key === FilterKeys.AllCategories).at(-1)?.value || noCategory,
  /** The fullest first. */
  extractTopCategories: (values: FacetValues, categoryId: string, limit?: number): ProductCategory[] =>
    Object.entries(values)
      .map(([value, count]) => {
        const [, id = '', title = '', flag = '', url = ''] = valuePattern.exec(value) ?? [];
        return Object.assign(new ProductCategory(id, title, count), { flag, url });
      })
      .filter((category) => isApplicableCategory(category, categoryId))
      .sort((a, b) => b.count - a.count)
      .filter((category, place, all) => categoryId !== noCategory || isKnownByName(category, place, all))
      .slice(0, limit || 5),
  /** By its beginning: "women-tops" contains "men" too. */
  isSubCategoryOf: (parentId: string, id: string): boolean =>
    id.startsWith(`${parentId}-`) && !id.slice(parentId.length + 1).includes('-'),
  isTopLevelCategory,
};
