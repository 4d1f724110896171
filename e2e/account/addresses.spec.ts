import { answerDialog, expectAlert } from '../support/alerts';
import { fillAddressLines } from '../support/fillAddressLines';
import { openAccount } from '../support/openAccount';
import { openScreen } from '../support/openScreen';
import { pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { tracked } from '../support/tracked';

const book = 'myAccountAddressBookScreen';
const form = 'myAccountAddAddressScreen';

test('a new address: the picker, a refusal that keeps the form, a double tap that sends once', async ({
  page,
  byId,
  sandbox,
}) => {
  await openAccount(page, sandbox.origin, 'Address book');
  await byId('btnAddNewAddress').click();
  await byId('inpFullname').fill('Omar Nasser');
  await byId('btnIsSubmitButton').click();
  await expect(byId('inpCellphone')).toBeFocused();
  await page.keyboard.type('509712345');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Creek House');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Floor 3');

  await page.getByRole('button', { name: 'Emirate' }).click();
  await shownText(page, 'Umm Al Quwain').click();
  await expect(shownText(page, 'There are no areas to choose in Umm Al Quwain')).toBeVisible();
  await shownText(page, 'Sharjah').click();
  await expect(shownText(page, 'Al Majaz')).toBeVisible();
  await byId('btnFirstStep').click();
  await expect(shownText(page, 'Fujairah')).toBeVisible();
  for (const [typed, name] of [
    ['dub', 'Dubai'],
    [' EIR', 'Deira'],
  ]) {
    await byId('btnSearchAddress').click();
    await byId('tiSearchInput').fill(typed);
    await shownText(page, name).click();
    await expect(shownText(page, 'Deira')).toBeVisible();
  }
  await screenInFront(page).toBe(form);

  await sandbox.answer({ path: '/addresses', method: 'POST', status: 400, times: 1 });
  await byId('btnIsSubmitButton').click();
  await answerDialog(page, 'OK');
  await sandbox.forgetRequests();
  await byId('btnIsSubmitButton').dblclick();
  await screenInFront(page).toBe(book);
  await expect(shownText(page, 'Mobile: +971 509712345')).toBeVisible();
  expect((await sandbox.requests('/addresses')).filter(({ method }) => method === 'POST')).toMatchObject([
    {
      body: {
        line1: 'Creek House',
        line2: 'Floor 3',
        'region.isocode': 'AE-DU',
        'area.code': 'AE-DU-3',
        latitude: expect.stringMatching(/^25\./),
      },
    },
  ]);
  await expect.poll(() => tracked(page, 'CART')).toContain('new_address_added: guest_user');
});

test('without the picker an edited address keeps its area until its region changes', async ({
  page,
  byId,
  sandbox,
}) => {
  await sandbox.experiments({ areaSelector: 'off' });
  await openAccount(page, sandbox.origin, 'Address book');
  await byId('btnEdit').click();
  const [region, area] = [0, 1].map((index) => page.getByRole('combobox').nth(index));
  await expect(area.getByRole('option', { name: 'Khalifa City' })).toBeAttached();
  await expect(area).toHaveValue('AE-AZ-1');

  await region.selectOption('AE-UQ');
  await expect(area).toBeDisabled();
  await byId('btnIsSubmitButton').click();
  await expect(byId('lblRegionarea')).toBeVisible();

  await region.selectOption('AE-SH');
  await area.selectOption({ label: 'Al Nahda' });
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toBe(book);
  await expect(shownText(page, /Garden Business Centre.*Sharjah, Al Nahda/s)).toBeVisible();
});

test('regions that failed to load are asked for again when the picker is wanted', async ({
  page,
  sandbox,
}) => {
  await openAccount(page, sandbox.origin);
  await sandbox.answer({ path: '/regions', status: 400, times: 1 });
  await openScreen(page, form);
  await expect.poll(() => sandbox.requests('/regions')).toMatchObject([{ status: 400 }]);
  await answerDialog(page, 'Cancel');
  await page.getByTestId('btnDrpDownButton').first().click();
  await expect(shownText(page, 'Fujairah')).toBeVisible();
});

test('the book is retried, tells what fails, changes its default, and leads to the form once it is empty', async ({
  page,
  byId,
  sandbox,
}) => {
  await sandbox.answer({ path: '/addresses', status: 400, times: 1 });
  await openAccount(page, sandbox.origin, 'Address book');
  await shownText(page, /^retry$/i).click();
  await byId('btnSetAsDefault').waitFor();
  await sandbox.answer({ path: '/addresses/', status: 500, times: 1 });
  await byId('btnSetAsDefault').click();
  await expectAlert(page, 'Something went wrong');
  await byId('btnSetAsDefault').click();
  await expect(page.getByTestId(/lblDefault|btnSetAsDefault/).last()).toHaveText('DEFAULT');
  // The next failure has the same words.
  await expect(page.getByRole('alert')).toBeHidden();

  await byId('btnDelete').click();
  await answerDialog(page, 'Cancel');
  await sandbox.answer({ path: '/addresses', status: 500, times: 2 }); // the look that follows fails, too
  await byId('btnDelete').click();
  await answerDialog(page, 'OK');
  await expectAlert(page, 'Something went wrong');
  for (const left of [3, 2, 1]) {
    await expect(page.getByTestId('btnDelete')).toHaveCount(left);
    if (left === 1) await sandbox.answer({ path: '/addresses/', loseAnswer: true, times: 1 });
    await byId('btnDelete').click();
    await answerDialog(page, 'OK');
  }
  await screenInFront(page).toBe(form);
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await pressBack(page);
  await screenInFront(page).toBe('MyAccountScreen');
});

test('a billing address for a card is picked by country and state, and stays on the phone', async ({
  page,
  byId,
  sandbox,
}) => {
  await openAccount(page, sandbox.origin);
  await openScreen(page, 'addBillingAddressScreen', { shouldShowMobile: false });
  await fillAddressLines(page);
  await page.getByTestId('btnDrpDownButton').first().click();
  await shownText(page, 'Kuwait').click();
  await shownText(page, 'Hawalli').click();
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toBe('MyAccountScreen');
  expect(await sandbox.requests('/addresses')).toEqual([]);
});
