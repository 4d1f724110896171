import { plainGoods } from '../../sandbox/cart/plainGoods';
import { expect, test } from '../support/shop';
import { startOnShipping } from '../support/startOnShipping';
import { shippingStep } from './shippingStep';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });

const lines = [{ code: plainGoods('orvellain', 1)[0], quantity: 1 }];

test('without collection iOS has no tabs, and an address that is not shown as chosen is never billed', async ({
  page,
  sandbox,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { country: 'in', isCustomer: true, platform: 'ios' });
  await step.proceed.click();
  await expect(step.text('Select Delivery Address')).toBeVisible();
  await step.text('SHOW ALL ADDRESSES').click();
  await expect(step.radio('Harbour Tower')).toBeChecked();
  expect(await step.pay()).toMatchObject({ address: { postalCode: '560038' } });
});

test("a guest's address takes its town from the pincode; Android asks for a way first", async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await startOnShipping(page, sandbox, lines, { country: 'in' });
  await step.proceed.click();
  await expect(page.getByText('Select a shipping method')).toHaveCount(2);
  await step.text('Home Delivery').click();
  const typed = {
    Fullname: 'Asha Rao',
    Email: 'asha@example.com',
    Cellphone: '9123456789',
    Postalcode: '411001',
    Addressline1: 'Lotus Court',
  };
  for (const [field, value] of Object.entries(typed)) await byId(`inp${field}`).fill(value);
  expect(await step.pay()).toMatchObject({ address: { town: 'Pune', region: 'IN-MH' } });
});
