import { plainLines } from '../support/plainLines';
import { screenInFront } from '../support/screenInFront';
import { shippingStep } from '../support/shippingStep';
import { expect, test } from '../support/shop';
import { startOnShipping } from '../support/startOnShipping';

test('Android opens on the default store; its button checks the collector, whose entries outlast a look at home delivery, also of what cannot come', async ({
  page,
  sandbox,
  byId,
}) => {
  const step = shippingStep(page, sandbox);
  await sandbox.changeConfiguration({ isFodelEnabled: false });
  await page.route(/shippingDetails/, async (route) => {
    const json = await (await route.fetch()).json();
    json.clickCollectData.posList[1].isDefault = true;
    await route.fulfill({ json });
  });
  await sandbox.call('PATCH', '/areas/AE-DU-1', { missing: plainLines(1).map(({ code }) => code) });
  await startOnShipping(page, sandbox, plainLines(1), {
    isCustomer: true,
  });
  await expect(step.radio('Click & Collect')).toBeChecked();
  await expect(byId('inpEmail')).not.toBeEditable();

  await byId('inpFullname').fill('Omar');
  await step.proceed.click();
  await expect(byId('inpFullname')).toBeFocused();
  await byId('inpFullname').fill('Omar Nasser ');
  await step.radio('Home Delivery').click();
  await step.text('Change area').click();
  await step.radio('Click & Collect').click();
  await step.proceed.click();
  await screenInFront(page).toMatch(/PaymentScreen$/);
  expect((await sandbox.requests('addClickCollect'))[0].body).toMatchObject({
    customerName: 'Omar Nasser',
    mobileNumber: '+971501234567',
    storeCode: 'orvella-ae-du-2',
    collectionSelected: false,
  });
});
