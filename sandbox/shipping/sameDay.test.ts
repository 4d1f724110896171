import { plainGoods } from '../cart/plainGoods';
import { findProduct } from '../catalogue/findProduct';
import { shopper } from '../customers';
import { TestPhone } from '../testPhone';

const midnight = 24 * 60;
const isDear = (code: string) => findProduct('ae', code).product.price >= 200;
const goods = plainGoods('orvellaae', 40);

test.each([
  ['before the hour', midnight, goods.find(isDear), true],
  ['before the hour, for too little', midnight, goods.find((code) => !isDear(code)), false],
  ['after the hour', 0, goods.find(isDear), false],
])(
  '%s checkout offers same-day delivery as the product page says',
  async (_, cutOff, code = '', isOffered) => {
    const phone = new TestPhone();
    await phone.signIn();
    await phone.control('PATCH', '/same-day', { cutOff });
    const user = `/v2/orvellaae/en/users/${shopper.email}`;
    const cart = `${user}/carts/${(await phone.commerce('POST', `${user}/carts`)).body.code}`;
    await phone.commerce('POST', `${cart}/entries`, { code, qty: '1' });

    const page = await phone.commerce('GET', `/v2/orvellaae/en/products//${code}/samedayDeliveryMessage`);
    expect(page.body.message).toMatch(cutOff ? /today.* AED 200/ : /tomorrow.* AED 200/);
    const estimate = await phone.commerce('GET', `${cart}/getDeliveryEstimate/AE-DU-1`);
    expect(estimate.body.isCartSDDEligible).toBe(isOffered);
  },
);
