import { shopper } from '../../sandbox/customers';
import { paymentStep } from '../support/paymentStep';
import { plainLines } from '../support/plainLines';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { startOnBasket } from '../support/startOnBasket';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'gcc', SCHEME: 'debug' } });

test('the viewer shows a sign-in and a payment without their secrets', async ({ page, sandbox, byId }) => {
  const step = paymentStep(page, sandbox);
  const viewer = page.getByRole('dialog', { name: 'Requests' });
  const secrets = new Set([shopper.password, 'sandbox-secret']);
  page.on('request', (request) => {
    const token = request.headers().access_token;
    if (token) secrets.add(token);
  });
  async function expectShown(call: RegExp, masked: readonly string[]): Promise<void> {
    await page.getByText('View Network Response').click();
    await viewer.getByRole('button', { name: call }).first().click(); // the newest
    for (const text of masked) await expect(viewer).toContainText(text);
    for (const secret of secrets) await expect(viewer).not.toContainText(secret);
    await viewer.getByTestId('toBackArrow').click();
    await expect(viewer).toBeHidden();
  }

  await startOnBasket(page, sandbox, plainLines(1));
  await byId('btnProceedToCheckoutButton').click();
  await signIn(byId);
  await step.text('Home Delivery').waitFor();
  await expectShown(/POST.*\/token/, ['password=•••', 'client_secret=•••', '"access_token": "•••"']);

  await step.text('Home Delivery').click();
  await byId('btnIsSubmitButton').click();
  await step.choose('toMyCredit', false);
  await step.choose('toSavedCard_9002');
  await byId('inpSavedCardCvv').fill('737');
  await step.pay();
  await expectShown(/POST.*postBillingSavedCard/, ['cvvNumber=•••', 'access_token: •••']);
});
