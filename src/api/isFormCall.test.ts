import { isFormCall } from './isFormCall';

const user = '/v2/orvellaae/en/users/a@b.c';

test.each([
  ['get', '/v2/orvellaae/en/regions', true],
  ['post', '/v2/orvellaae/en/users', true],
  ['get', '/v2/orvellaae/en/users', false],
  ['patch', user, true],
  ['put', user, false],
  ['put', `${user}/password`, true],
  ['get', `${user}/verify/mobile/otp`, false],
  ['post', `${user}/verify/mobile/verifyOtp`, true],
  ['post', `${user}/updateDefaultPOS`, false],
  ['get', '/v2/orvellaae/en/emiPartnerBanks', false],
  ['post', `${user}/loyalty/createLoyaltyAccount`, false],
  ['get', `${user}/loyalty/loyaltyPassUrl`, false],
  ['get', `${user}/loyalty/points`, true],
  ['post', `${user}/carts`, true],
  ['post', `${user}/carts/7/removeentries`, false],
  ['delete', '/v2/orvellaae/en/customer/wishlist/current/removeProduct', true],
  ['post', `${user}/carts/7/addProductsToCart`, false],
  ['post', '/v2/orvellaae/en/customer/wishlist/addProduct', true],
  ...['loyalty.fan', 'areas.one', 'password', 'remove'].map((name): [string, string, boolean] => [
    'put',
    `/v2/orvellaae/en/users/${name}@b.c/carts/7`,
    false,
  ]),
])('%s %s has a form body: %p', (method, url, isForm) => {
  expect(isFormCall({ method, url })).toBe(isForm);
});
