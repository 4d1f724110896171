import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { CartActions } from '#/features/cart/CartActions';
import { CartFailures } from '#/features/cart/CartFailures';
import { CartSelector } from '#/features/cart/CartSelector';
import { CartService } from '#/features/cart/CartService';
import type { CartState } from '#/features/cart/CartState';
import { I18nService } from '#/i18n/I18nService';
import type { Bill } from '../bill/useBill';
import { payModeRules } from '../mode/payModeRules';
import type { PayMode } from '../mode/usePayMode';

/** Paying from the store credit. The shipping step has applied it already where the shopper has any. */
export function useCredit({ billing, ids, current, change }: Bill, choice: PayMode, isFromBasket: boolean) {
  const dispatch = useDispatch();
  const isEligible = useSelector((state: { cart: CartState }) =>
    CartSelector.getIsWalletRedeemEligible(state, isFromBasket),
  );
  // Only while the change is under way: what the credit pays is for the bill to tell.
  const [tick, setTick] = useState<boolean>();
  const isSelected = tick ?? (billing?.cart?.totalWalletRedeemAmount.value ?? 0) > 0;

  async function send(walletSelected: boolean): Promise<void> {
    const cart = await CartService.selectWallet({ cartId: ids.cartId, walletSelected });
    if (!cart.code) throw CartFailures.unusable();
    dispatch(CartActions.selectWalletSuccess(cart));
  }

  const { run: toggle, isBusy } = useSingleRun(async () => {
    setTick(!isSelected);
    if (!billing?.cart) return;
    try {
      await change(() => send(!isSelected));
    } catch {
      return AlertHelper.error({ title: '', message: I18nService.t('checkOut:walletError') });
    } finally {
      setTick(undefined);
    }
    const now = current();
    const card = now && payModeRules.savedCard(now, now.selectedPayMode, choice.cardId);
    if (card) await choice.choose(now.selectedPayMode, card);
  });

  return {
    isOffered: isEligible && (billing?.myCreditValue ?? 0) > 0,
    isSelected,
    isBusy,
    toggle,
  };
}
