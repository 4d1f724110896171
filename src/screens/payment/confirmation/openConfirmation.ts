import { checkoutEnds } from '#/features/cart/checkoutEnds';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { OrderConfirmationParams } from './OrderConfirmationParams';

/** Ends the checkout: the confirmation of its order stands in the place of its steps, and of any earlier one. */
export function openConfirmation(navigation: AppNavigation, params: OrderConfirmationParams): void {
  checkoutEnds.whenOrdered(!!params.fromGiftCard);
  navigation.navigate(routeInStack(navigation.stackId, RouteNames.orderConfirmation), params);
}
