import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { DonationChange } from '#/features/cart/CartRequests';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import type { Bill } from '../bill/useBill';

const withdrawal = { price: 0, isSelected: false, isByApp: true };

/** A donation on top of the order. The basket tells which amount is chosen. */
export function useDonation({ cart, ids: { cartId }, change }: Bill) {
  const dispatch = useDispatch();
  const details = useModel(CartSelector.getCharityDonationDetails);
  const isLoading = useSelector(CartSelector.getCharityDonationLoading);
  const partner = ConfigHelper.getCharityEnableStatus() ? details : undefined;
  const amount = cart?.donationAmount.value ?? 0;
  const request = { cartId, partnerPk: partner?.pk ?? '' };

  async function send(choice: Pick<DonationChange, 'price' | 'isSelected' | 'isByApp'>): Promise<void> {
    const outcome = await change(() =>
      ask(dispatch, (onCallback) => CartActions.updateCharityDonation({ ...request, ...choice, onCallback })),
    );
    if (outcome?.status === false) AlertHelper.error({ title: '', message: outcome.message });
  }
  const tapped = useSingleRun((price: number) => send({ price, isSelected: price !== amount }));

  // A checkout that was given up may have left one in the basket.
  const leftover = useSingleRun(() => send(withdrawal));
  const begin = useEffectEvent(() => {
    if (amount > 0) leftover.run();
  });
  const hasPartner = !!partner;
  useEffect(() => {
    if (hasPartner) begin();
  }, [hasPartner]);

  const isChanging = tapped.isBusy || leftover.isBusy;
  return {
    partner,
    amount,
    isChoosing: tapped.isBusy,
    isChanging,
    isBusy: isChanging || isLoading,
    toggle: tapped.run,
    /** On the way back: the earlier steps do not show it. */
    withdraw(): void {
      if (partner && amount > 0) dispatch(CartActions.updateCharityDonation({ ...request, ...withdrawal }));
    },
  };
}
