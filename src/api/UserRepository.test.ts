/*
 * Runs UserRepository against a faked fetch and checks how backend answers of varying shape turn
 * into models. Each test sets its own answer first, and the shared request supplies the values for
 * the URL placeholders.
 */
import { fakeFetch } from '#/http/fakeFetch';
import { HybrisClient } from './HybrisClient';
import { UserRepository } from './UserRepository';

const request = { pathParams: { siteId: 'orvellaae', language: 'en', userId: 'a@b.co', id: '7' } };

beforeEach(() => HybrisClient.updateClient('https://shop.example.com'));

test('only billing addresses come as such, whatever the backend answers', async () => {
  const addresses = [{ id: '1' }, { id: '2', billingAddress: true }, { id: '3', billingAddress: false }];
  fakeFetch(() => ({ body: { addresses } }));
  // Address 1 has no billing flag and address 3 has false, so only 2 remains; getAddress keeps all
  // three from the same answer.
  expect((await UserRepository.getBillingAddress(request)).map(({ id }) => id)).toEqual(['2']);
  expect(await UserRepository.getAddress(request)).toHaveLength(3);
});

test('a saved card needs no more than its id', async () => {
  fakeFetch(() => ({ body: { payments: [{ id: '7', cardType: { name: 'Visa' } }, { id: '8' }] } }));
  // Fields missing from the answer must come out as empty strings or false, not undefined.
  const plain = { accountHolderName: '', expires: '', address: '', cardTypeCode: '', isDefault: false };
  expect(await UserRepository.getPayments(request)).toMatchObject([
    { id: '7', ...plain },
    { id: '8', ...plain },
  ]);
});

test('a new default card may be confirmed with or without the list of cards', async () => {
  const card = {
    id: '7',
    accountHolderName: 'A',
    cardNumber: '411111******1111',
    expiryMonth: '05',
    expiryYear: '2027',
    defaultPayment: true,
    cardType: { code: 'visa', name: 'Visa' },
    billingAddress: null,
  };
  const sent = fakeFetch(() => ({ body: { payments: [card] } }));
  const [first] = (await UserRepository.updatePaymentCardStatus(request)) as { expires: string }[];
  // Month '05' and year '2027' become '05/27', the masked number shortens to its last four digits,
  // and a null billing address becomes ''.
  expect(first).toMatchObject({ expires: '05/27', displayName: '1111', address: '', cardTypeCode: 'visa' });
  expect(sent[0].url).toBe('https://shop.example.com/v2/orvellaae/en/users/a@b.co/setDefaultPayment/7');
  fakeFetch(() => ({ body: { done: true } }));
  expect(await UserRepository.updatePaymentCardStatus(request)).toEqual({ done: true });
  // The same answer without a payments field gives getPayments an empty list.
  expect(await UserRepository.getPayments(request)).toEqual([]);
});
