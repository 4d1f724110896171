import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { billingRequest } from '#/features/shipping/billingRequest';
import { I18nService } from '#/i18n/I18nService';
import type { Bill } from '../bill/useBill';
import type { PaymentParams } from '../PaymentParams';

/**
 * Gives what puts the shipping step's choice on the basket once more, with the way to pay that was chosen since. It
 * tells whether there is something to pay for then, and nothing where no choice was handed over. After a failure the
 * bill stays as it was.
 */
export function useHandOff(params: PaymentParams, bill: Bill, usesCredit: boolean) {
  const dispatch = useDispatch();
  async function handOff(): Promise<boolean | undefined> {
    const { cartId, guid } = bill.ids;
    const { billing } = bill;
    if (!billing || !(params.isClickCollect ? params.clickCollectStore : params.address)) return undefined;
    if (!guid) AlertHelper.error({ title: '', message: I18nService.t('checkOut:oops') });
    const choice = { isReschedule: false, isSelfAssembly: false, samedayDeliverySelected: false, ...params };
    const outcome = await ask(dispatch, (onCallback) =>
      billingRequest({ ...choice, code: cartId }, { guid, walletSelected: usesCredit, onCallback }),
    );
    if (!outcome?.status) dispatch(CartActions.getBillingDetailsSuccess(billing));
    const hasLines = !!outcome?.status && !!bill.current()?.cart?.entries.length;
    if (hasLines) await bill.renew();
    return hasLines;
  }
  return () => bill.hold(handOff);
}
