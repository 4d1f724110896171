import type { Store } from 'redux';
import { PerformanceReportingHelper } from '#/api/PerformanceReportingHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { Addition } from '#/features/cart/CartRequests';
import { CartSelector } from '#/features/cart/CartSelector';
import { CartUtils } from '#/features/cart/CartUtils';
import { sameShopper } from '#/features/sameShopper';
import { I18nService } from '#/i18n/I18nService';

export type WithCart = Parameters<typeof CartSelector.getCart>[0];

interface Goods extends Omit<Addition, 'cartId' | 'guid' | 'callback'> {
  /** The most that one order may take of the product, for the wording of a refusal. */
  readonly threshold?: number;
  /** The screen in whose name a missing basket is reported. */
  readonly source?: string;
}

/**
 * Puts one product into the basket. Where to tell the shopper of a `refusal` is the caller's choice. Fails when the
 * shopper has left meanwhile: nobody else is to be told.
 */
export async function addToBasket(
  { dispatch, getState }: Store<WithCart>,
  { threshold = 0, source, ...goods }: Goods,
): Promise<{ readonly refusal?: string }> {
  const isHere = sameShopper();
  const failed = I18nService.t('discovery:failedToAddToCart');
  const ids = CartSelector.getCartIds(getState());
  // The line was down when the basket was to be made.
  if (!ids.cartId && !ids.guid && source)
    dispatch(
      AnalyticsActions.trackInternalAPIError(
        await PerformanceReportingHelper.getUIFailedToCartException(source),
      ),
    );
  const [outcome, details] =
    (await ask<Parameters<Addition['callback']>>(dispatch, (told) =>
      CartActions.addToCart({
        ...goods,
        ...ids,
        callback: (...all) => told(all),
      }),
    )) ?? [];
  if (!isHere()) throw new Error('The shopper has left');
  if (outcome?.success) return {};
  return { refusal: (details && CartUtils.getCartError(details, threshold)) || failed };
}
