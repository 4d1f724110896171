import { CommonActions } from '#/events/CommonActions';
import { Address } from '#/models/Address';
import { PaymentCard } from '#/models/PaymentCard';
import { Profile } from '#/models/Profile';
import { ProfileOverview } from '#/models/ProfileOverview';
import { Wallet } from '#/models/Wallet';
import type { Action } from '../actionCreators';
import { UserActions as A } from './UserActions';
import { userReducer } from './UserReducer';
import { UserSelector } from './UserSelector';
import { type BuyAgainProduct, initialUserState, type UserState } from './UserState';

const after = (...actions: readonly Action[]): UserState =>
  actions.reduce<UserState>((state, action) => userReducer(state, action), initialUserState);

const wallet = new Wallet();
const registered = { user_type: 'registered' };

test.each([
  ['User/REFRESH_TOKEN', A.refreshTokens(), A.refreshTokensFailure('no'), 'login'],
  ['User/FETCH_USER_PROFILE', A.fetchUserProfile(), A.fetchUserProfileFailure('no'), 'profile'],
  ['User/FETCH_WALLET', A.fetchWallet(), A.fetchWalletFailure('no'), 'wallet'],
  [
    'User/FETCH_TRANSACTIONS',
    A.fetchWalletTransactions(3),
    A.fetchWalletTransactionsFailure('no'),
    'transactionHistory',
  ],
  [
    'User/FETCH_USER_DELETE_CARD',
    A.deletePaymentCard({ id: '1' }),
    A.deletePaymentCardFailure('no'),
    'deletePaymentCard',
  ],
  [
    'User/UPDATE_USER_ADDRESS',
    A.updateAddress({ id: '1', data: { data: {} } }),
    A.updateAddressFailure('no'),
    'updateAddress',
  ],
] as const)('%s runs until it fails with a message', (type, request, failure, key) => {
  expect(request.type).toBe(type);
  const busy = after(request);
  expect(busy).toEqual({ ...initialUserState, loaders: { ...initialUserState.loaders, [key]: true } });
  expect(userReducer(busy, failure)).toEqual({
    ...initialUserState,
    error: { ...initialUserState.error, [key]: 'no' },
  });
});

test('the types that other apps of the group spell in their own way', () => {
  expect(A.updateAddressFailure('no')).toEqual({ type: 'User/_FAILURE', error: 'no' });
  expect(A.refreshTokensSuccess(registered).type).toBe('User/REFRESH_TOKENS_SUCCESS');
  expect(A.fetchUserProfile()).toEqual({ type: 'User/FETCH_USER_PROFILE', payload: {} });
  expect(A.fetchUserAddresses()).toStrictEqual({ type: 'User/FETCH_USER_ADDRESSES' });
});

test('a retry clears the error of a call, but that of a sign-in stays until it succeeds', () => {
  expect(after(A.fetchWalletFailure('no'), A.fetchWallet()).error.wallet).toBeUndefined();
  expect(after(A.loginGuestFailure('no'), A.loginGuest()).error.login).toBe('no');
  expect(after(A.loginGuestFailure('no'), A.loginUserSuccess(registered)).error.login).toBeUndefined();
});

test('a new default card replaces the cards and ends both of their spinners', () => {
  const cards = [new PaymentCard({ id: '7' })];
  const state = after(
    A.fetchUserPayment(),
    A.updatePaymentCardStatus('7'),
    A.updatePaymentCardStatusSuccess(cards),
  );
  expect(state.loaders).toEqual(initialUserState.loaders);
  expect(UserSelector.getUserPayments({ user: state })).toEqual(cards);
});

test('a statement is empty while the next one is on its way', () => {
  const shown = after(A.fetchWalletTransactionsSuccess(wallet));
  expect(UserSelector.getTransactionHistory({ user: shown })).toEqual(wallet);
  const next = userReducer(shown, A.fetchWalletTransactions(6));
  expect(UserSelector.getTransactionHistory({ user: next })).toBeUndefined();
});

test('the overview joins the profile, and is dropped when there is none', () => {
  const overview = new ProfileOverview('PK', true);
  const user = after(
    A.fetchUserProfileSuccess(new Profile({ uid: 'ann' })),
    A.updateUserProfileOverview(overview),
  );
  expect(UserSelector.getUserProfile({ user })).toMatchObject({ uid: 'ann', customerId: 'PK' });
  expect(UserSelector.isEmployee({ user })).toBe(true);
  expect(after(A.fetchUserProfile(), A.updateUserProfileOverview(overview))).toEqual(initialUserState);
  expect(userReducer(user, CommonActions.resetUserState())).toEqual(initialUserState);
});

test.each([
  [undefined, false],
  [{ user_type: 'guest' }, false],
  [{ user_type: 'employee' }, false],
  [registered, true],
])('with the token %p a customer is signed in: %p', (token, isLoggedIn) => {
  expect(UserSelector.isUserLoggedIn({ user: { ...initialUserState, token } })).toBe(isLoggedIn);
});

test('billing addresses: newest first, the default address last', () => {
  const address = (id: string, isDefaultAddress = false) => new Address({ id, isDefaultAddress });
  const typed = (id: string) => A.addNewBillingAddress({ id, formattedAddress: '', isNew: true });
  const user = after(
    A.fetchUserAddressesSuccess([address('home', true), address('work')]),
    A.getBillingAddressesSuccess([address('bank')]),
    typed('first'),
    typed('second'),
  );
  const ids = (state: UserState) => UserSelector.getUserBillingAddresses({ user: state }).map(({ id }) => id);
  expect(ids(user)).toEqual(['second', 'first', 'work', 'bank', 'home']);
  expect(ids(userReducer(user, A.removeNewBillingAddress()))).toEqual(['work', 'bank', 'home']);
  expect(UserSelector.getAddressById({ user }, 'work')?.id).toBe('work');
  expect(UserSelector.getAddressById({ user }, '-1')).toBeUndefined();
});

test('products bought before make a rail, none make no rail', () => {
  const product: BuyAgainProduct = {
    productCode: '12',
    name: 'Linen dress',
    concept: 'ORVELLA',
    manufacturer: 'Maker',
    imageSquare: 'https://pictures.example/12.jpg',
    badges: [{ code: 'new', cssStyle: 'red', position: 1, visibility: true }],
    currencyCode: 'AED',
    price: 80,
    wasPrice: 100,
    employeePrice: 60,
  };
  const rail = (products: readonly BuyAgainProduct[] | null) =>
    UserSelector.getBuyAgainProducts({ user: after(A.fetchBuyAgainProductsDone(products)) });
  expect([rail(null), rail([])]).toEqual([undefined, undefined]);
  const [item] = rail([product])?.products ?? [];
  expect(item).toMatchObject({
    code: '12',
    imageUrl: product.imageSquare,
    conceptName: 'Orvella',
    priceWasValue: 100,
    price: { value: 80, priceType: 'normal', formattedValue: '' },
    basePrice: { value: 100 },
    employeePrice: { value: 60 },
  });
  expect(item?.badges).toHaveLength(1);
});
