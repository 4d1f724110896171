/*
 * Checks how changes and readings queue up, and what becomes of them when the customer changes.
 * `signIn` swaps the store's user, while `start` gives a value whose changes stay open until
 * `answer` ends the oldest one.
 */
import { setImmediate as nextTurn } from 'node:timers/promises';
import { StoreProviderService } from '#/events/StoreProviderService';
import { UserTypes } from '#/http/HybrisConstants';
import { ShopperTurns } from './ShopperTurns';

const signIn = (username?: string) => {
  const token = { username, user_type: username ? UserTypes.registered : UserTypes.guest };
  StoreProviderService.init(() => ({ getState: () => ({ user: { token } }) }) as never);
};

/** Changes of one value, each of which ends when it is told to. */
function start() {
  const turns = new ShopperTurns();
  const ends: (() => void)[] = [];
  const shop = {
    held: 'nothing',
    change: (value: string) =>
      turns.run(async () => {
        // The change stays under way until `answer` calls this `end`.
        await new Promise<void>((end) => ends.push(end));
        shop.held = value;
      }),
    read: () => turns.read(async () => shop.held),
    async answer() {
      // The first pause lets a change reach its open promise, the second lets its followers move
      // on.
      await nextTurn();
      ends.shift()?.();
      await nextTurn();
    },
  };
  return shop;
}

test('the last change holds, and a reading that was asked for earlier tells of it', async () => {
  signIn('ann@example.com');
  const { change, read, answer } = start();
  const changes = [change('first')];
  const seen = read();
  changes.push(change('second'));
  await answer();
  await answer();
  await Promise.all(changes);
  expect(await seen).toBe('second');
});

test('what waits for its turn is dropped when its customer leaves, and holds up nobody', async () => {
  signIn('ann@example.com');
  const { change, read, answer } = start();
  const sent = change('sent');
  // The expectations are attached at once, since the rejections come before `Promise.all` is
  // reached.
  const waiting = [change('waiting'), read()].map((work) => expect(work).rejects.toThrow(/^$/));
  // Lets the first change get its turn before Ann leaves; otherwise it would be dropped as well.
  await nextTurn();
  signIn('ben@example.com');
  expect(await read()).toBe('nothing');
  await answer();
  await Promise.all([sent, ...waiting]);
  // A change already under way is not undone by the switch of customer.
  expect(await read()).toBe('sent');
});

test('what a guest has asked for goes on when they sign in', async () => {
  signIn();
  const { change, read, answer } = start();
  const changes = [change('first'), change('second')];
  signIn('ann@example.com');
  await answer();
  await answer();
  await Promise.all(changes);
  expect(await read()).toBe('second');
});
