import { startShop } from '#/testing/startShop';
import { ask } from '../../ask';
import { UserActions } from '../../user/UserActions';
import { UserSelector } from '../../user/UserSelector';
import { PaymentGatewayService as Service } from './PaymentGatewayService';

const card = { cardNumber: '4000000000000036', cardHolderName: 'Layla', MM: '04', YY: '2044', cvv: '737' };
const address = { firstName: 'Layla', line1: 'Palm Street 1', countryIso: 'AE' };
const request = { cardType: '', address, isSaved: true, isDefault: false };
const fieldsOf = (html: string) =>
  Object.fromEntries(
    [...html.matchAll(/name="(\w+)" value="(.*?)"/g)].map(([, name, value]) => [name, value]),
  );

test.each([
  ['whose token ran out, pays and is saved, but is no default', true, [false]],
  ['that is not to be saved pays all the same', false, []],
])('a new card %s', async (_, isSaved, defaults) => {
  const { sandbox, store } = await startShop();
  await sandbox.expireTokens();
  const asked = { ...request, isSaved };
  const gateway = await Service.addCard(asked);
  const fields = fieldsOf(await Service.addCardPayFort(asked, card, gateway));
  const result = await fetch(gateway.actionUrl, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams(fields).toString(),
  });
  expect(await result.text()).toContain('<id>');

  await ask(store.dispatch, (onCallback) => UserActions.fetchUserPayment({ onCallback }));
  const saved = UserSelector.getUserPayments(store.getState()).filter(({ cardNumber }) =>
    cardNumber.endsWith(card.cardNumber.slice(-4)),
  );
  expect(saved.map(({ isDefault }) => isDefault)).toEqual(defaults);
});

test('a new card is given up when another customer has the phone by the time it is signed', async () => {
  const { store } = await startShop();
  const adding = Service.addCard(request);
  const token = UserSelector.getToken(store.getState());
  store.dispatch(UserActions.loginUserSuccess({ ...token, username: 'other@shop.example' }));
  await expect(adding).rejects.toThrow();
});
