import { startShop } from '#/testing/startShop';
import { shopper } from '../../sandbox/customers';
import { HybrisAuthenticationService as Service } from './HybrisAuthenticationService';

test.each([
  [503, undefined, true],
  [429, undefined, true],
  [401, undefined, false],
  [403, undefined, false],
  [403, '<h1>Forbidden</h1>', true],
  [403, { message: 'Forbidden' }, true],
  [403, '', true],
  [400, { error: 'invalid_grant' }, false],
])('a renewal answered with %i %j fails the call; still signed in: %s', async (status, body, isKept) => {
  const { sandbox } = await startShop();
  await sandbox.expireTokens();
  await sandbox.answer({ path: 'oauth/token', status, body });
  await expect(Service.getUserProfile(shopper.email)).rejects.toThrow();
  expect(await Service.isLoggedUser()).toBe(isKept);

  await sandbox.answerAsUsual();
  const isServed = await Service.getUserProfile(shopper.email).then(Boolean, () => false);
  expect(isServed).toBe(isKept);
});

test.each([
  ['Facebook', () => Service.loginWithFacebook('token:new@example.com', 'new@example.com')],
  [
    'Apple',
    () => Service.loginWithApple('token:new@example.com', 'code', 'new@example.com', '', '', () => {}),
  ],
])(
  'after a long rest a sign-in with %s works at the second press, and is sent once for each',
  async (_, press) => {
    const { sandbox } = await startShop({ isCustomer: false });
    await sandbox.expireTokens();
    await expect(press()).rejects.toMatchObject({ details: { statusCode: 401 } });
    expect(await press()).toMatchObject({ user_type: 'registered', username: 'new@example.com' });
    expect(await sandbox.requests('/customer/login')).toHaveLength(2);
  },
);
