import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { HybrisAuthenticationService as Auth } from '#/api/HybrisAuthenticationService';
import { UserRepository } from '#/api/UserRepository';
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import { CommonActions } from '#/events/CommonActions';
import { Address } from '#/models/Address';
import { Profile } from '#/models/Profile';
import { ProfileOverview } from '#/models/ProfileOverview';
import { CartIdStorage } from '#/storage/CartIdStorage';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import type { Action } from '../actionCreators';
import { longestHold } from '../cart/longestHold';
import type { Outcome } from '../Outcome';
import { UserActions as A } from './UserActions';
import { userReducer } from './UserReducer';
import { watchUser } from './UserSaga';
import { UserSelector } from './UserSelector';

jest.mock('#/platform/stores/secureItems', () => ({
  secureItems: { get: async () => null, set: async () => {}, delete: async () => {} },
}));

const mockForget = jest.fn(async () => {});
jest.mock('#/platform/device/forgetWebPages', () => ({ forgetWebPages: () => mockForget() }));

const guest: UserTokenRecord = { access_token: 'G', user_type: 'guest', username: 'anonymous' };
const customer: UserTokenRecord = { access_token: 'C', user_type: 'registered', username: 'ann@example.com' };

/** What happened, in order: kinds of actions and what the callback heard. */
const seen: unknown[] = [];
const callback = (outcome: Outcome) => void seen.push(outcome);
const settle = () => new Promise((resolve) => setImmediate(resolve));

function start() {
  const saga = createSagaMiddleware();
  const user: typeof userReducer = (state, action) => {
    if (!action.type.startsWith('@@')) seen.push(eventOf(action));
    return userReducer(state, action);
  };
  const store = legacy_createStore(combineReducers({ user }), applyMiddleware(saga));
  saga.run(watchUser);
  return store;
}
const eventOf = ({ type, payload }: Action): string =>
  type === 'ANALYTICS/TRACK_EVENT' ? (payload as { type: string }).type : type;

const done = { status: true, message: '' };

beforeEach(async () => {
  seen.length = 0;
  await CartIdStorage.removeGuestCartFromLocalStorage();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(Auth, 'loginGuest').mockResolvedValue(guest);
  jest.spyOn(UserRepository, 'getProfile').mockResolvedValue(new Profile({ uid: 'ann' }));
  jest.spyOn(UserRepository, 'getProfileOverview').mockResolvedValue(new ProfileOverview('PK', false));
});

test.each([
  ['brings the stored basket back', 'Cart/FETCH_GET_CART'],
  ['makes a basket when none is stored', 'Cart/CREATE_CART'],
])('a guest sign-in %s', async (_, cart) => {
  if (cart === 'Cart/FETCH_GET_CART') await CartIdStorage.saveCartToLocalStorage('7', 'guid', false);
  const store = start();
  store.dispatch(A.loginGuest({ callback }));
  await settle();
  expect(seen).toEqual(['User/LOGIN_GUEST', 'User/LOGIN_GUEST_SUCCESS', done, cart]);
  expect(UserSelector.getToken(store.getState())).toEqual(guest);
});

test('a stored customer goes on once the profile is there, without its overview', async () => {
  const refresh = jest.spyOn(Auth, 'refreshTokens').mockResolvedValue({ ...customer, password: ' ' });
  const store = start();
  store.dispatch(A.refreshTokens({ callback, initialCall: true }));
  await settle();
  expect(refresh).toHaveBeenCalledWith(true);
  expect(seen).toEqual([
    'User/REFRESH_TOKEN',
    'User/SAVE_USER_TOKEN',
    'User/LOGIN_USER_SUCCESS',
    'User/FETCH_USER_PROFILE',
    'favourite/GET_PRODUCT_CODES',
    'Cart/CREATE_CART',
    'User/FETCH_USER_PROFILE_SUCCESS',
    done,
    'User/FETCH_USER_PROFILE_OVERVIEW',
    'User/UPDATE_USER_PROFILE_OVERVIEW',
    'track_user_id',
    'setCustomDimension',
    'setCustomDimension',
  ]);
  expect(UserSelector.getToken(store.getState())).toEqual(customer);
});

test('a stored customer goes on without a profile, but not without the token that it shows to have run out', async () => {
  jest.spyOn(Auth, 'refreshTokens').mockResolvedValue(customer);
  const store = start();
  const getProfile = jest.spyOn(UserRepository, 'getProfile').mockRejectedValue(new Error('no'));
  store.dispatch(A.refreshTokens({ callback, initialCall: true }));
  await settle();
  getProfile.mockImplementation(async () => {
    store.dispatch(CommonActions.resetUserState());
    throw new Error('signed out');
  });
  store.dispatch(A.refreshTokens({ callback, initialCall: true }));
  await settle();
  expect(seen.filter((entry) => typeof entry === 'object')).toEqual([done, { status: false, message: '' }]);
});

test.each([
  ['profile', 'getProfile', { status: false, message: 'no' }],
  ['overview', 'getProfileOverview', done],
] as const)('a sign-in whose %s fails still ends its wait', async (_, operation, outcome) => {
  jest.spyOn(UserRepository, operation).mockRejectedValue(new Error('no'));
  start().dispatch(A.saveUserToken({ token: customer, authCallback: callback }));
  await settle();
  expect(seen.filter((entry) => typeof entry === 'object')).toEqual([outcome]);
});

test('a sign-in goes on without an overview that is long in coming, which counts all the same', async () => {
  let answer = (_: ProfileOverview) => {};
  jest.spyOn(UserRepository, 'getProfileOverview').mockReturnValue(new Promise((give) => (answer = give)));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const store = start();
  store.dispatch(A.saveUserToken({ token: customer, authCallback: callback }));
  await settle();
  expect(seen).not.toContainEqual(done);
  await jest.advanceTimersByTimeAsync(longestHold);
  jest.useRealTimers();
  expect(seen).toContainEqual(done);
  answer(new ProfileOverview('PK', true));
  await settle();
  expect(UserSelector.isEmployee(store.getState())).toBe(true);
});

test.each([
  ['refreshTokens', A.refreshTokens({ initialCall: true })],
  ['saveUserToken', A.saveUserToken({ token: customer })],
])('who left by way of a sibling app is reported once, before whoever follows by %s', async (_, follow) => {
  jest.spyOn(Auth, 'refreshTokens').mockResolvedValue(customer);
  await LocalStorage.set(LocalStorageKeys.CUSTOMER_LEFT, true);
  const store = start();
  store.dispatch(follow);
  await settle();
  store.dispatch(A.refreshTokens({ initialCall: true }));
  await settle();
  expect(seen.filter((kind) => kind === 'sign-out' || kind === 'User/LOGIN_USER_SUCCESS')).toEqual([
    'sign-out',
    'User/LOGIN_USER_SUCCESS',
    'User/LOGIN_USER_SUCCESS',
  ]);
});

test.each([
  ['the same customer keeps the addresses', customer, 1],
  ['another one finds none of them', { ...customer, access_token: 'B', username: 'bob@example.com' }, 0],
])('at a second sign-in %s', async (_, token, kept) => {
  const store = start();
  store.dispatch(A.loginUserSuccess(customer));
  store.dispatch(A.fetchUserAddressesSuccess([new Address({ id: '1' })]));
  store.dispatch(A.saveUserToken({ token, authCallback: callback }));
  await settle();
  expect(UserSelector.getUserAddresses(store.getState())).toHaveLength(kept);
  expect(UserSelector.getToken(store.getState())).toEqual(token);
  expect(seen).toContainEqual(done);
});

const signIn = A.saveUserToken({ token: customer });
test.each([
  ['a customer signs out', customer, A.logoutUser({}), 1],
  ['a customer has signed out in a sibling app', undefined, A.refreshTokens({ initialCall: true }), 1],
  ['somebody signs in over a customer', { ...customer, username: 'bob@example.com' }, signIn, 1],
  ['a customer’s token is renewed', { ...customer, access_token: 'B' }, signIn, 0],
  ['a guest signs in', guest, signIn, 0],
])(
  'web sites forget the shopper, before another one follows, when %s: %#',
  async (_, before, follow, times) => {
    jest.spyOn(Auth, 'refreshTokens').mockResolvedValue(customer);
    await LocalStorage.set(LocalStorageKeys.CUSTOMER_LEFT, !before);
    const store = start();
    if (before) store.dispatch(A.loginUserSuccess(before));
    let forgotten = () => {};
    mockForget.mockClear().mockReturnValue(new Promise((done) => (forgotten = done)));
    store.dispatch(follow);
    await settle();
    expect(mockForget).toHaveBeenCalledTimes(times);
    if (times) expect(UserSelector.getToken(store.getState())).toBe(before);
    forgotten();
    await settle();
    expect(UserSelector.getToken(store.getState())).toEqual(
      follow.type === A.logoutUser.type ? guest : customer,
    );
  },
);

test('a refresh that can sign nobody in reports it', async () => {
  jest.spyOn(Auth, 'refreshTokens').mockRejectedValue(new Error('offline'));
  const store = start();
  store.dispatch(A.refreshTokens({ callback }));
  await settle();
  expect(seen).toEqual(['User/REFRESH_TOKEN', { status: false, message: '' }, 'User/REFRESH_TOKENS_FAILURE']);
  expect(store.getState().user.error.login).toBe('offline');
});

test('signing out offline leaves no token of the customer behind', async () => {
  await Auth.saveUserToken(customer);
  const store = start();
  store.dispatch(A.loginUserSuccess(customer));
  jest.spyOn(Auth, 'loginGuest').mockRejectedValue(new Error('offline'));
  store.dispatch(A.logoutUser({ callback }));
  await settle();
  expect(seen.slice(2)).toEqual([
    'Common/RESET_USER_STATE',
    'User/LOGIN_GUEST',
    'sign-out',
    { status: false, message: '' },
    'User/LOGIN_GUEST_FAILURE',
  ]);
  expect(await Auth.getAccessToken()).toBe('');
  expect(UserSelector.isUserLoggedIn(store.getState())).toBe(false);
});

test.each([
  ['none', [], { status: false, message: 'no address', isEmpty: true }],
  ['one', [new Address({ id: '1' })], { status: true, message: 'successfully fetched', isEmpty: false }],
])('an address book with %s is stored before it is reported', async (_, addresses, outcome) => {
  jest.spyOn(UserRepository, 'getAddress').mockResolvedValue(addresses);
  const store = start();
  store.dispatch(A.fetchUserAddresses({ onCallback: callback }));
  await settle();
  expect(seen).toEqual(['User/FETCH_USER_ADDRESSES', 'User/FETCH_USER_ADDRESSES_SUCCESS', outcome]);
  expect(UserSelector.getUserAddresses(store.getState())).toEqual(addresses);
});

test('an answer that comes after the sign-out does not reach the next shopper', async () => {
  let answer = (_: Address[]) => {};
  jest.spyOn(UserRepository, 'getAddress').mockReturnValue(new Promise((give) => (answer = give)));
  const store = start();
  store.dispatch(A.loginUserSuccess(customer));
  store.dispatch(A.fetchUserAddresses({ onCallback: callback }));
  store.dispatch(A.logoutUser({}));
  await settle();
  answer([new Address({ id: '1' })]);
  await settle();
  expect(UserSelector.getUserAddresses(store.getState())).toEqual([]);
  expect(seen).toContainEqual({ status: false, message: '', isEmpty: false });
});

test("a sign-out's late guest token does not push out the customer who has signed in since", async () => {
  jest.mocked(Auth.loginGuest).mockRestore();
  const store = start();
  jest.spyOn(UserRepository, 'guestLogin').mockImplementation(async () => {
    await Auth.saveUserToken(customer);
    store.dispatch(A.loginUserSuccess(customer));
    return guest;
  });
  const outcome = await new Promise((callback) => store.dispatch(A.logoutUser({ callback })));
  expect(outcome).toEqual({ status: false, message: '' });
  expect(await Auth.getAccessToken()).toBe(customer.access_token);
  expect(UserSelector.getToken(store.getState())).toEqual(customer);
});
