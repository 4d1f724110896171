import { useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ask } from '#/features/ask';
import type { Cart } from '#/features/cart/models/Cart';
import { LoyaltyActions } from '#/features/loyalty/LoyaltyActions';
import { programmeText } from '#/features/loyalty/programmeText';
import { useIsInFront } from '../hooks/useIsInFront';
import { useSingleRun } from '../hooks/useSingleRun';

export type PayWithPoints = ReturnType<typeof usePayWithPoints>;

/**
 * Paying a cart with points: hand what it gives to `OrderSummaryView` as `points`, which draws row and sheet.
 * The screen shows its spinner while `LoyaltySelector.payWithLoyaltyLoading`.
 */
export function usePayWithPoints(cart: Cart | undefined) {
  const dispatch = useDispatch();
  const [isOpen, setOpen] = useState(false);
  const isInFront = useIsInFront(isOpen);

  const { run: spend, isBusy } = useSingleRun(async (redeemPoints?: number) => {
    if (!cart) return;
    const outcome = await ask(dispatch, (onCallback) =>
      LoyaltyActions.payWithLoyalty({ cartId: cart.code, redeemPoints, onCallback }),
    );
    setOpen(false);
    if (outcome && !outcome.status)
      AlertHelper.error({ title: '', message: programmeText.ofPoints(outcome.message, cart.loyaltyInfo) });
  });

  return useMemo(
    () => ({
      info: cart?.loyaltyInfo,
      discount: cart?.loyaltyDiscount,
      isSheetVisible: isOpen && isInFront,
      isBusy,
      openSheet: () => setOpen(true),
      closeSheet: () => setOpen(false),
      /** Without a number the points are taken back. */
      spend,
    }),
    [cart, isOpen, isInFront, isBusy, spend],
  );
}
