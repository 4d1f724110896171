/*
 * Fills in the feedback form and sends it twice, first into a refusal and then with success.
 * Nothing is typed again in between, so the message that the sandbox lists at the end also proves
 * that the form survived the failure.
 */
import { expectAlert } from '../support/alerts';
import { glimpse } from '../support/glimpse';
import { holdCalls } from '../support/holdCalls';
import { openAccount } from '../support/openAccount';
import { openScreen } from '../support/openScreen';
import { pressBack } from '../support/phone';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { pick } from './openOrder';

test('a message that fails says so and stays; one that arrives leaves a fresh form', async ({
  page,
  sandbox,
  byId,
}) => {
  await openAccount(page, sandbox.origin);
  await openScreen(page, 'WriteToUsScreen');
  await byId('inpMobilenumber').fill('501234567');
  await shownText(page, 'In-store experience').click();
  await pick(page, 'Service in a store');
  await page.getByRole('combobox').last().selectOption('101');
  await byId('inpFeedback').fill('Very kind staff.');

  const body = { errors: [{ type: 'MailError', message: 'The mail room is closed' }] };
  await sandbox.answer({ method: 'POST', path: 'help/feedback', status: 400, body, times: 1 });
  await byId('btnIsSubmitButton').click();
  // Either the server's own message or the general one will do.
  await expectAlert(page, /mail room is closed|Something went wrong/);
  const sending = await holdCalls(page, /help\/feedback/);
  await byId('btnIsSubmitButton').click();
  await sending.asked;
  await pressBack(page); // leads nowhere yet
  // The watch for the message starts together with the release, because a text that shows only
  // briefly could be gone if the test looked for it afterwards.
  await Promise.all([glimpse(page, 'Your feedback has been submitted.'), sending.letThrough()]);
  await expect(byId('inpFeedback')).toHaveValue('');
  expect(await sandbox.call('GET', '/feedback')).toMatchObject([
    { name: 'Layla Haddad', message: 'Very kind staff.', feedbackType: 'STORE_SERVICE', storeName: '101' },
  ]);
});
