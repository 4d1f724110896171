import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { openScreen } from '../support/openScreen';
import { pressBack } from '../support/phone';
import { startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });

test('a pincode is checked, and the page about cards leads back to the product, whatever its tab', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, specialCode('orvella', 'lowStock'), { country: 'in' });
  await openScreen(page, 'BasketProductDetails', { code: specialCode('orvella', 'plain') });
  await screenInFront(page).toBe('BasketProductDetails');
  await byId('txtipPincodeEntry').fill('560001');
  await byId('btnCheckPincodeButton').click();
  await expect(byId('txtPincodeTitle')).toContainText('560001');
  await expect(byId('txtClickCollect')).toBeHidden();

  await byId('icoToolTip').click();
  await screenInFront(page).toBe('PDPCreditCardInfo');
  await pressBack(page);
  await screenInFront(page).toBe('BasketProductDetails');
});
