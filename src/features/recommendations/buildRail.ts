/*
 * Builds a product rail from the engine's items and gives it its reporting ids. Building comes
 * first, since `stampRailReporting` changes the rail it is handed and returns nothing.
 */
import { ProductRecommendations } from '#/models/ProductRecommendations';
import type { MonetateAction } from './models/MonetateAction';
import type { MonetateItem } from './models/MonetateItem';
import { railProductsOf } from './railProductsOf';

export const buildRail = (items: readonly MonetateItem[], title: string, template: string) =>
  new ProductRecommendations({ title, template, products: railProductsOf(items) });

/** Gives a rail the ids under which its impressions and clicks are reported. */
export function stampRailReporting(rail: ProductRecommendations, action: MonetateAction): void {
  // Only the first report counts. If it is absent or null, the error comes before the rail is
  // touched.
  const [reporting] = action.impressionReporting;
  if (!reporting) throw new Error('The rail names no experience');
  rail.actionId = action.actionId;
  if (typeof reporting.experience_id === 'number') rail.experienceId = reporting.experience_id;
}
