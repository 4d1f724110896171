import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore, type Middleware } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { Action } from '#/features/actionCreators';
import { CartActions as A } from '#/features/cart/CartActions';
import { cartReducer } from '#/features/cart/CartReducer';
import type { DonationChange } from '#/features/cart/CartRequests';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import type { Bill } from '../bill/useBill';
import { useDonation } from './useDonation';

const cartWith = (donation: number) => ({ code: '7', donationAmount: { value: donation } });
const partnerFound = A.getCharityDonationSuccess({ pk: '8', prices: [{ value: 5 }, { value: 20 }] });

const asked = jest.fn();
const backend: Middleware = (api) => (next) => (action) => {
  next(action);
  const { type, payload } = action as Action;
  if (type !== A.updateCharityDonation.type) return;
  const { price, isSelected, isByApp, onCallback } = payload as DonationChange;
  asked(price, isByApp);
  api.dispatch(A.updateCharityDonationSuccess(cartWith(isSelected ? price : 0)));
  onCallback?.({ status: true, message: '' });
};

test.each([
  ['at once', [partnerFound]],
  ['late', []],
])(
  'a visit begins without the donation of the one before, and keeps its own: the partner is known %s',
  async (_, known) => {
    jest.spyOn(ConfigHelper, 'getCharityEnableStatus').mockReturnValue(true);
    const store = legacy_createStore(combineReducers({ cart: cartReducer }), applyMiddleware(backend));
    for (const action of [A.cardBinPromotionSuccess({ cart: cartWith(20) }), ...known])
      store.dispatch(action);
    const change = <T,>(work: () => Promise<T>) => work();
    const { result } = renderHook(
      () => {
        const cart = useModel(CartSelector.getBillingDetails)?.cart;
        return useDonation({ cart, ids: { cartId: '7' }, change } as unknown as Bill);
      },
      {
        wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
      },
    );
    const findPartner = () => act(async () => void store.dispatch(partnerFound));

    await findPartner();
    expect(result.current.amount).toBe(0);
    expect(asked).toHaveBeenLastCalledWith(0, true);
    await act(() => result.current.toggle(5));
    await findPartner();
    expect(result.current.amount).toBe(5);
  },
);
