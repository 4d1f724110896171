/*
 * Runs the saga, the reducer and the selectors against the sandbox, from a dispatched action to
 * what the store holds. `startPurchase` wraps a shop with helpers that wait for the callback
 * through `ask`, so each step has ended before the next begins. The tests cover which basket a
 * card lands in, and what becomes of it after a failure, a refusal or a sign-out.
 */
import { CommonActions } from '#/events/CommonActions';
import { startBasket } from '#/testing/startBasket';
import { ask } from '../ask';
import { GiftCardActions as A } from './GiftCardActions';
import { GiftCardSelector } from './GiftCardSelector';

const maya = {
  recipientName: 'Maya Haddad',
  recipientEmail: 'maya+1@example.com',
  message: '',
  skinCode: 'Default',
};

async function startPurchase() {
  const shop = await startBasket();
  const { dispatch, getState } = shop.store;
  // Read afresh at each call, because a first card replaces the basket.
  const cartId = () => GiftCardSelector.giftCardCart(getState())?.cartId ?? '';
  return {
    ...shop,
    cartId,
    addCard: (dirhams: number, initialCard = false) =>
      ask(dispatch, (callback) =>
        A.addGiftCard({
          data: { ...maya, productCode: `egift-${dirhams}`, quantity: 1 },
          initialCard,
          callback,
        }),
      ),
    // Fetches before reading, as adding, editing and removing leave the stored list untouched.
    async list() {
      await ask(dispatch, (callback) => A.fetchGiftCardList({ cartId: cartId(), callback }));
      return GiftCardSelector.giftCardList(getState())?.map(({ basePrice, message }) => [
        basePrice.value,
        message,
      ]);
    },
  };
}

test('cards are added, edited and removed in one basket; a first card opens another', async () => {
  const { store, cartId, addCard, list } = await startPurchase();
  await addCard(50);
  await addCard(100);
  // Holds characters with a meaning in form data, and Arabic letters, to show that an edit brings
  // the text through unchanged.
  const message = 'Mum & Dad = 100% مبروك';
  await ask(store.dispatch, (callback) =>
    A.updateGiftCard({ cartEntryNumber: 1, data: { ...maya, message }, callback }),
  );
  await ask(store.dispatch, (callback) =>
    A.deleteGiftCard({ cartId: cartId(), cartEntryNumber: 0, callback }),
  );
  // Entry 0, the card of 50, is gone, so the edited card of 100 is what remains.
  expect(await list()).toEqual([[100, message]]);

  await addCard(500, true);
  expect(await list()).toEqual([[500, '']]);
});

test('a failed opening keeps the basket that is held, and a refusal comes with its reason', async () => {
  const { sandbox, addCard, list } = await startPurchase();
  await addCard(50);
  await sandbox.answer({ path: 'initGiftCardCart', status: 400 });
  expect(await addCard(100, true)).toMatchObject({ status: false });
  // With `initialCard` false this goes to the basket of the first card, so the refusal concerns
  // the amount and not the failed opening.
  expect(await addCard(7)).toEqual({ status: false, message: 'This amount is not offered' });
  expect(await list()).toEqual([[50, '']]);
});

test('a request without its product, or an edit without a basket, sends nothing', async () => {
  const { store, sandbox } = await startPurchase();
  const callback = jest.fn();
  // An empty code counts as missing: the error reaches the store, but the callback stays silent.
  store.dispatch(A.fetchGiftCardDetails({ productCode: '', callback }));
  expect(GiftCardSelector.giftCardProductError(store.getState())).toBe('payload issue in fetch details api');
  expect(
    await ask(store.dispatch, (callback) => A.updateGiftCard({ cartEntryNumber: 0, data: maya, callback })),
  ).toEqual({ status: false, message: '' });
  expect(callback).not.toHaveBeenCalled();
  expect(await sandbox.requests('[gG]ift[cC]ard')).toEqual([]);
});

test('a basket that is opened as the shopper signs out does not reach the next one', async () => {
  const { store, addCard, cartId } = await startPurchase();
  const adding = addCard(50);
  // Dispatched without awaiting `adding`, so the sign-out comes while the basket is still being
  // opened.
  store.dispatch(CommonActions.resetUserState());
  expect(await adding).toBeUndefined();
  expect(cartId()).toBe('');
});
