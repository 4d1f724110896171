import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisUtils } from '#/api/HybrisUtils';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import type { Action } from '#/features/actionCreators';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { GiftCardUse } from '#/features/cart/CartRequests';
import type { Bill } from '../bill/useBill';
import { paymentEvents } from '../paymentEvents';

type Area = { readonly shows: 'line' | 'form' } | { readonly shows: 'error'; readonly message: string };

export type GiftCards = ReturnType<typeof useGiftCards>;

/** Paying with gift cards. */
export function useGiftCards({ ids, change }: Bill, track: (event: Action) => void) {
  const dispatch = useDispatch();
  const [area, setArea] = useState<Area>({ shows: 'line' });
  const hasIds = !!ids.cartId && !!ids.guid;

  const applying = useSingleRun(async ({ cardNumber, pin }: GiftCardUse['data']) => {
    if (!hasIds) return;
    const data = { pin, cardNumber: cardNumber.replace(/\s/g, '') };
    const outcome = await change(() =>
      ask(dispatch, (onCallback) => CartActions.applyGiftCards({ ...ids, data, onCallback })),
    );
    if (!outcome) return;
    track(paymentEvents.giftCardAnswered(outcome.status));
    setArea(
      outcome.status
        ? { shows: 'line' }
        : { shows: 'error', message: HybrisUtils.apiErrorMessage(outcome.message) },
    );
  });

  const removing = useSingleRun(async (giftCardPId: string) => {
    if (!hasIds) return;
    const outcome = await change(() =>
      ask(dispatch, (onCallback) => CartActions.deleteGiftCards({ ...ids, giftCardPId, onCallback })),
    );
    if (outcome?.status === false) AlertHelper.error({ title: outcome.message });
  });

  return {
    area,
    isBusy: applying.isBusy || removing.isBusy,
    open(): void {
      setArea({ shows: 'form' });
      track(paymentEvents.giftCardOpened());
    },
    close: () => setArea({ shows: 'line' }),
    retry: () => setArea({ shows: 'form' }),
    apply: applying.run,
    remove: removing.run,
  };
}
