import type { AppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { ProductParams } from './ProductParams';

/** Opens a product's page in the asking screen's tab. Nothing needs resetting: a page shows only what it asked for. */
export const openProduct = (
  navigation: AppNavigation,
  params: ProductParams,
  move: 'push' | 'replace' = 'push',
): void => navigation[move](routeInStack(navigation.stackId, RouteNames.productDetails), params);
