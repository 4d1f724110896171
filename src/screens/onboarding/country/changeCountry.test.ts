import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { StorageService } from '#/api/StorageService';
import { LocaleService } from '#/i18n/LocaleService';
import { startShop } from '#/testing/startShop';
import { shopper } from '../../../../sandbox/customers';
import { changeCountry } from './changeCountry';

test('a move to a country that cannot be had leaves the customer in the old country, now and at the next start', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, sandbox } = await startShop({ concept: 'nimbra' });
  await sandbox.answer({ path: '/ver/sa/', status: 503 });
  const customer = { token: store.getState().user.token, isLoggedIn: true };

  const move = changeCountry('sa', await LocaleService.getLocaleHelper(), customer, store.dispatch);
  await expect(move).rejects.toThrow('could not be had');

  expect(await LocaleService.getCountry()).toBe('ae');
  expect(await StorageService.getSharedCountryCode()).toBe('ae');
  await HybrisAuthenticationService.getUserProfile(shopper.email);
  expect(await sandbox.requests('/nimbrasa/')).toEqual([]);
});
