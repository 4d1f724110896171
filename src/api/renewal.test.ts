import { startShop } from '#/testing/startShop';
import { shopper } from '../../sandbox/customers';
import { HybrisAuthenticationService as Service } from './HybrisAuthenticationService';

test.each([
  [503, true],
  [429, true],
  [401, false],
  [403, false],
])('a renewal answered with %i fails the call; still signed in: %s', async (status, isKept) => {
  const { sandbox } = await startShop();
  await sandbox.expireTokens();
  await sandbox.answer({ path: 'oauth/token', status });
  await expect(Service.getUserProfile(shopper.email)).rejects.toThrow();
  expect(await Service.isLoggedUser()).toBe(isKept);

  await sandbox.answerAsUsual();
  const isServed = await Service.getUserProfile(shopper.email).then(Boolean, () => false);
  expect(isServed).toBe(isKept);
});
