import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { StorageService } from '#/api/StorageService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { LocaleService } from '#/i18n/LocaleService';
import { startShop } from '#/testing/startShop';
import { shopper } from '../../../../sandbox/customers';
import { changeCountry } from './changeCountry';

async function customerOfNimbra() {
  const { store, sandbox } = await startShop({ concept: 'nimbra' });
  const customer = { token: store.getState().user.token, isLoggedIn: true };
  const moveTo = async (country: string) =>
    changeCountry(country, await LocaleService.getLocaleHelper(), customer, store.dispatch);
  return { sandbox, moveTo };
}

test('a move to a country that cannot be had leaves the customer in the old country, now and at the next start', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox, moveTo } = await customerOfNimbra();
  await sandbox.answer({ path: '/ver/sa/', status: 503 });

  await expect(moveTo('sa')).rejects.toThrow('could not be had');

  expect(await LocaleService.getCountry()).toBe('ae');
  expect(await StorageService.getSharedCountryCode()).toBe('ae');
  await HybrisAuthenticationService.getUserProfile(shopper.email);
  expect(await sandbox.requests('/nimbrasa/')).toEqual([]);
});

test('a look at a country that the brand has left costs a customer neither links nor pushes at home', async () => {
  const { sandbox, moveTo } = await customerOfNimbra();
  await sandbox.answer({ path: '/ver/sa/', body: { isConceptDisabled: { ios: true, android: true } } });

  expect(await moveTo('sa')).toBeUndefined();

  expect(ConfigHelper.isConceptDisabled).toBe(false);
  expect(await sandbox.requests('removeNotifDevice')).toEqual([]);
});
