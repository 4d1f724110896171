import type { Action } from '../actionCreators';
import { CartActions } from '../cart/CartActions';
import type { Callback } from '../Outcome';
import type { HandOff } from './HandOff';

interface Request {
  readonly guid: string;
  readonly walletSelected: boolean;
  readonly onCallback: Callback;
}

/** Puts a hand-off on its cart and loads the payment step: for the first time, or to refresh it. */
export function billingRequest(handOff: HandOff, { walletSelected, ...request }: Request): Action {
  const { code: cartId, clickCollectStore: place, address, samedayDeliverySelected } = handOff;
  if (!place)
    return CartActions.getBillingDetails({
      ...request,
      cartId,
      walletSelected,
      address,
      samedayDeliverySelected,
    });
  const { customerName, defaultPOS, email, mobileNumber, storeCode, collectionSelected = false } = place;
  const data = { customerName, defaultPOS, email, mobileNumber, storeCode, collectionSelected };
  return CartActions.addClickCollect({ ...request, cartId, params: { walletSelected }, data });
}
