import { expectAlert } from '../support/alerts';
import { plainLines } from '../support/plainLines';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { startOnShipping } from '../support/startOnShipping';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });

const lines = plainLines(1, 1, 'in');

test('without collection iOS has no tabs, and begins with the default address', async ({ page, sandbox }) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { country: 'in', isCustomer: true, platform: 'ios' });
  await expect(step.radio('Palm Residence')).toBeChecked();
  expect(await step.pay()).toMatchObject({ address: { postalCode: '560038' } });
});

test("a guest's address takes its town from the pincode; Android asks for a way first", async ({
  page,
  sandbox,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { country: 'in' });
  await step.proceed.click();
  await expectAlert(page, 'Select a shipping method');
  await step.text('Home Delivery').click();
  await step.fillIndianAddress();
  expect(await step.pay()).toMatchObject({ address: { town: 'Pune', region: 'IN-MH' } });
});
