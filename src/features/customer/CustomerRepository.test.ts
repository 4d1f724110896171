import { startShop } from '#/testing/startShop';
import { CustomerRepository } from './CustomerRepository';

const site = { siteId: 'orvellaae', language: 'en' };

test.each([
  ['anonymous', true, '/users/anonymous/carts/the-guid/getPaymentSubscriptionData'],
  ['shopper@example.com', true, '/users/shopper@example.com/carts/the-code/getPaymentSubscriptionData'],
  ['shopper@example.com', false, '/customer/getPaymentIdForCustomer'],
])('a new card of %s, at checkout: %s, is announced at %s', async (userId, isFromCheckout, path) => {
  const { sandbox } = await startShop({ isCustomer: userId !== 'anonymous' });
  const pathParams = { ...site, userId, cartId: 'the-code', guid: 'the-guid' };
  await CustomerRepository.getPaymentIdForCustomer({ pathParams, isFromCheckout }).catch(() => undefined);
  expect(await sandbox.requests('getPayment')).toMatchObject([
    { method: 'POST', path: expect.stringContaining(`/orvellaae/en${path}`) },
  ]);
});
