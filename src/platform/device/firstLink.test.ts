import { firstLink } from './firstLink';
import { restartApp } from './restartApp';

test.each([
  ['no link has come: the phone is asked', undefined, 'given'],
  ['the link has been opened: there is none', null, null],
  ['a link still waits: it is the first one', '/p/1', '/p/1'],
])('when the app restarts itself and %s', async (_, next, first) => {
  firstLink.next = next;
  await firstLink.keep();
  expect(await firstLink.read(async () => 'given')).toBe(first);
  expect(await firstLink.read(async () => 'given')).toBe('given');
});

test('what was kept for a restart that never came hides no link of a later start', async () => {
  firstLink.next = null;
  await firstLink.keep();
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 3600_000);
  expect(await firstLink.read(async () => 'given')).toBe('given');
});

test('a link that opens while the phone prepares the restart opens again after it', async () => {
  jest.useFakeTimers();
  firstLink.next = '/p/1';
  restartApp();
  firstLink.next = null;
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  expect(await firstLink.read(async () => 'given')).toBe('/p/1');
});
