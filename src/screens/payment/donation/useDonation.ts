import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import type { Bill } from '../bill/useBill';

/** A donation on top of the order. The basket tells which amount is chosen. */
export function useDonation({ cart, ids: { cartId }, change }: Bill) {
  const dispatch = useDispatch();
  const details = useModel(CartSelector.getCharityDonationDetails);
  const isLoading = useSelector(CartSelector.getCharityDonationLoading);
  const partner = ConfigHelper.getCharityEnableStatus() ? details : undefined;
  const amount = cart?.donationAmount.value ?? 0;
  const request = { cartId, partnerPk: partner?.pk ?? '' };

  const { run: toggle, isBusy } = useSingleRun(async (price: number) => {
    const outcome = await change(() =>
      ask(dispatch, (onCallback) =>
        CartActions.updateCharityDonation({ ...request, price, isSelected: price !== amount, onCallback }),
      ),
    );
    if (outcome?.status === false) AlertHelper.error({ title: '', message: outcome.message });
  });

  // A checkout that was given up may have left one in the basket.
  const begin = useEffectEvent(() => {
    if (amount > 0) toggle(amount);
  });
  const hasPartner = !!partner;
  useEffect(() => {
    if (hasPartner) begin();
  }, [hasPartner]);

  return {
    partner,
    amount,
    isChanging: isBusy,
    isBusy: isBusy || isLoading,
    toggle,
    /** On the way back: the earlier steps do not show it. */
    withdraw(): void {
      if (partner && amount > 0)
        dispatch(CartActions.updateCharityDonation({ ...request, price: 0, isSelected: false }));
    },
  };
}
