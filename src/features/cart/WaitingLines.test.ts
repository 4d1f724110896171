import { StoreProviderService } from '#/events/StoreProviderService';
import { UserTypes } from '#/http/HybrisConstants';
import { type Waiting, WaitingLines } from './WaitingLines';

const signIn = (username: string) =>
  StoreProviderService.init(
    () => ({ getState: () => ({ user: { token: { username, user_type: UserTypes.registered } } }) }) as never,
  );

test('a line is forgotten with its shopper, and the end of its call leaves the next one’s line waiting', async () => {
  let shown: [waiting: Waiting, isSending: boolean] = [{}, false];
  const lines = new WaitingLines((...told) => {
    shown = told;
  });
  signIn('ann@example.com');
  let answer = () => {};
  lines.add(
    'cup-0',
    'remove',
    60_000,
    () =>
      new Promise((end) => {
        answer = end;
      }),
  );
  const sent = lines.sendAll();
  expect(shown).toEqual([{ 'cup-0': 'remove' }, true]);

  signIn('ben@example.com');
  lines.forgetOthers();
  await sent;
  expect(shown).toEqual([{}, false]);
  lines.add('cup-0', 'save', 60_000, async () => {});
  answer();
  await new Promise(setImmediate);
  expect(shown).toEqual([{ 'cup-0': 'save' }, false]);
  lines.undo('cup-0');
});
