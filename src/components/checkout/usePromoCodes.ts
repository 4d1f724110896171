import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { Cart } from '#/features/cart/models/Cart';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { useSingleRun } from '../hooks/useSingleRun';

type Area = { readonly shows: 'line' | 'form' } | { readonly shows: 'error'; readonly message: string };

/** Applying and removing promo codes, one request at a time. */
export function usePromoCodes(cart: Cart | undefined, from: 'basket' | 'payment', onUseItHere?: () => void) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const [area, setArea] = useState<Area>({ shows: 'line' });
  // What was refused may be fine at the next visit. A refusal that comes meanwhile is still to be read.
  useEffect(
    () => navigation.onBlur(() => setArea((shown) => (shown.shows === 'error' ? { shows: 'line' } : shown))),
    [navigation],
  );

  const { run, isBusy } = useSingleRun(
    async (change: 'applyVouchers' | 'deleteVouchers', voucherId: string) => {
      if (!cart?.code) return;
      const outcome = await ask(dispatch, (onCallback) =>
        CartActions[change]({ cartId: cart.code, guid: cart.guid, voucherId, onCallback }),
      );
      if (!outcome) return;
      const status = outcome.status ? 'Success' : 'Error';
      if (change === 'applyVouchers')
        dispatch(AnalyticsActions.trackCouponApplied({ cart, status, code: voucherId, from }));
      if (outcome.status) return setArea({ shows: 'line' });
      const message =
        ConfigHelper.getApiErrorMessagesByError(outcome.message) || I18nService.t('common:genericError');
      setArea({ shows: 'error', message });
    },
  );

  return {
    area,
    isSubmitting: isBusy,
    open(): void {
      setArea({ shows: 'form' });
      if (!cart) return;
      dispatch(AnalyticsActions.trackCouponUseHere({ cart, from }));
      onUseItHere?.();
    },
    close: () => setArea({ shows: 'line' }),
    retry: () => setArea({ shows: 'form' }),
    apply: (code: string) => run('applyVouchers', code),
    remove: (code: string) => run('deleteVouchers', code),
  };
}
