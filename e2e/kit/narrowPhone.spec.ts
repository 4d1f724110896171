import { cutTexts } from '../support/cutTexts';
import { openScreen } from '../support/openScreen';
import { plainLines } from '../support/plainLines';
import { expect, test } from '../support/shop';
import { startOnBasket } from '../support/startOnBasket';

test.use({ viewport: { width: 360, height: 780 } });

test('the basket’s tabs, and a long title beside an iPhone’s arrow, can be read', async ({
  page,
  sandbox,
  byId,
}) => {
  await sandbox.experiments({ WishlistInCartTab: 'variant' });
  await startOnBasket(page, sandbox, plainLines(1), { platform: 'ios', isCustomer: true });
  const tabs = page.getByTestId('toMenuItemRails').locator('> :first-child');
  await expect(tabs).toHaveText(['Recommendations', 'Saved Favourites']);
  expect(await cutTexts(tabs)).toEqual([]);

  await openScreen(page, 'mobileNumberInUse', { mobileNumber: '509712345' });
  const title = byId('tToolbarTitle');
  await expect(title).toHaveText('Mobile Number is already in use');
  expect(await cutTexts(title)).toEqual([]);
  const arrow = byId('toBackArrow');
  const { width = 0, height = 0 } = (await arrow.boundingBox()) ?? {};
  await arrow.click({ position: { x: width - 1, y: height / 2 } });
  await expect(title).toHaveText('My account');
});
