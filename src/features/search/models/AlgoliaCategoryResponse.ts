/*
 * Describes how a category record is read from JSON, with models of their own for its breadcrumbs,
 * facets and usage figures. The quoted names are the JSON keys, and two differ from their members:
 * `firstLevelCategoryCode` and `analytics`. Renaming a member is therefore harmless to the data,
 * while changing a quoted name is not.
 */
import { flag, many, model, number, one, text } from '#/utils/model';
import { StringUtils } from '#/utils/StringUtils';
import { Name } from './Name';

export class Breadcrumb extends model('Breadcrumb', {
  code: text('code'),
  name: one(() => Name, 'name'),
}) {}

/** One facet that a category's listing offers. */
export class Facet extends model('Facet', {
  collapsed: flag('collapsed'),
  /** Its key. */
  name: text('name'),
  className: text('className'),
  maxThreshold: number('maxThreshold'),
  /** The smallest comes first. */
  priority: number('priority'),
  title: one(() => Name, 'title'),
}) {}

export class FacetAnalytics extends model('FacetAnalytics', { facetName: text('facetName') }) {}

const ranking = (language: string) => ({
  ...many(() => FacetAnalytics, language),
  // Comes after the spread so that it takes the place of any fallback from `many`. It supplies one
  // blank entry instead of an empty list, newly made at each call.
  fallback: (): readonly FacetAnalytics[] => [new FacetAnalytics()],
});

/** The facets that shoppers use most in a category, by language. */
export class AlgoliaAnalytics extends model('AlgoliaAnalytics', { en: ranking('en'), ar: ranking('ar') }) {}

/** A record of the category index. */
export class AlgoliaCategoryResponse extends model('AlgoliaCategoryResponse', {
  breadcrumbs: many(() => Breadcrumb, 'breadcrumbs'),
  displayOrder: number('displayOrder'),
  level: number('level'),
  facets: many(() => Facet, 'facets'),
  storedFirstLevelCategoryCode: text('firstLevelCategoryCode'),
  imageFormat: text('imageFormat'),
  isBrand: flag('isBrand'),
  objectID: text('objectID'),
  pageTitle: text('pageTitle'),
  url: text('url'),
  name: one(() => Name, 'name'),
  metaDesc: one(() => Name, 'metaDesc'),
  desc: one(() => Name, 'desc'),
  algoliaAnalytics: one(() => AlgoliaAnalytics, 'analytics'),
}) {
  /**
   * Title case is applied on reading; the stored code keeps its spelling.
   */
  get firstLevelCategoryCode(): string {
    return StringUtils.toTitleCase(this.storedFirstLevelCategoryCode);
  }
}
