import { answerDialog } from '../support/alerts';
import { openAccount } from '../support/openAccount';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });

test('an address is never saved with the town of another pincode', async ({ page, byId, sandbox }) => {
  await openAccount(page, sandbox.origin, undefined, 'in');
  await expect(page.getByTestId(/tochange(Language|Country)/)).toHaveCount(0);
  await shownText(page, 'Address book').click();
  await byId('btnEdit').click();
  await expect(byId('inpTown')).toHaveValue('Mumbai');
  for (const title of ['Address', /^Floor, flat/]) await expect(shownText(page, title)).toBeVisible();

  await byId('inpPostalcode').fill('999999');
  await answerDialog(page, 'OK');
  await byId('btnIsSubmitButton').click();
  await answerDialog(page, 'OK');

  await byId('inpPostalcode').fill('411001');
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toBe('myAccountAddressBookScreen');
  expect((await sandbox.requests('/addresses')).filter(({ method }) => method === 'PUT')).toMatchObject([
    { body: { postalCode: '411001', town: 'Pune', 'country.isocode': 'IN', 'region.isocode': 'IN-MH' } },
  ]);
});
