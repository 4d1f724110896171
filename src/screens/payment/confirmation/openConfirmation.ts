import type { AppNavigation } from '#/navigation/AppNavigation';
import { giftCardSteps, NavigationService } from '#/navigation/NavigationService';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { OrderConfirmationParams } from './OrderConfirmationParams';

/** Ends the checkout: the confirmation of its order stands in the place of its steps, and of any earlier one. */
export function openConfirmation(navigation: AppNavigation, params: OrderConfirmationParams): void {
  const { orderConfirmation } = RouteNames;
  NavigationService.closeCheckout([orderConfirmation, ...(params.fromGiftCard ? giftCardSteps : [])]);
  navigation.navigate(routeInStack(navigation.stackId, orderConfirmation), params);
}
