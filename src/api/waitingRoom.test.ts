import { ApiClient } from '#/http/ApiClient';
import { waitingRoom } from './waitingRoom';

const start = 'https://shops.queue.example/?c=shops';
const call = jest.spyOn(ApiClient.prototype, 'request');
beforeEach(() => {
  jest.useFakeTimers();
  call.mockReset().mockResolvedValue({ QueueitToken: null, QueueUrl: start });
});

const settle = () => jest.advanceTimersByTimeAsync(0);
let event = 0;
/** Each asks for an event of its own, unless it names one. */
function ask(eventOrAlias = `sale${++event}`) {
  const told = { state: '' };
  const entry = { clientId: 'shops', eventOrAlias, layoutName: '', language: 'en-US' };
  waitingRoom
    .run(entry)
    .then(({ state, queueToken }) => state + queueToken)
    .catch(() => 'failed')
    .then((state) => {
      told.state = state;
    });
  return told;
}

test.each([
  ['https://SHOPS.queue.example/next', true, ''],
  ['https://shops.queue.example/what-is-this.html', false, ''],
  ['tel:800123', true, ''],
  ['about:blank', true, ''],
  ['https://www.shop.example/?a=1&queueittoken=e_1~q_2', false, 'Passede_1~q_2'],
  ['queueit://close', false, 'Exited'],
  ['https://help.example/', false, 'Exited'],
])('the page that goes to %s: may it (%s), and what ends the wait (%s)', async (url, mayGo, state) => {
  const told = ask();
  await settle();
  expect(waitingRoom.page()?.follow(url)).toBe(mayGo);
  await settle();
  expect([told.state, !waitingRoom.page()]).toEqual([state, !!state]);
  waitingRoom.page()?.fail();
  await settle();
});

// Android tells of the address that was refused as if it had come.
test('a session begins anew once, however often the phone tells of it', async () => {
  const told = ask();
  await settle();
  const first = waitingRoom.page();
  for (let time = 0; time < 2; time++) {
    first?.follow('queueit://restartSession');
    await settle();
  }
  expect([call.mock.calls.length, told.state]).toEqual([2, '']);
  expect(waitingRoom.page()?.session).not.toBe(first?.session);
  waitingRoom.page()?.follow('queueit://restartSession');
  await settle();
  expect([call.mock.calls.length, told.state]).toEqual([2, 'Unavailable']);
});

test.each([
  ['fails', 0, () => Promise.reject(new Error('No network'))],
  ['never ends', 8000, () => new Promise<never>(() => {})],
])('a call that %s lets in after %s ms', async (_, time, answer) => {
  call.mockImplementation(answer);
  const told = ask();
  await jest.advanceTimersByTimeAsync(time);
  expect(told.state).toBe('failed');
});

test('a page has half a minute to come, and then all the time', async () => {
  const [late, patient] = [ask(), ask()];
  await jest.advanceTimersByTimeAsync(29_000);
  expect(late.state).toBe('');
  await jest.advanceTimersByTimeAsync(1000);
  // Both shared one wait.
  expect([late.state, patient.state, call.mock.calls.length]).toEqual(['Unavailable', 'Unavailable', 1]);

  const waiting = ask();
  await settle();
  waitingRoom.page()?.come();
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(waiting.state).toBe('');
  waitingRoom.page()?.fail();
  await settle();
});

test('who was let in waits again after twenty minutes, or for another event; where nobody waits, each start asks', async () => {
  const calls = async (name: string) => {
    call.mockClear();
    ask(name);
    await settle();
    waitingRoom.page()?.fail();
    await settle();
    return call.mock.calls.length;
  };
  expect([await calls('a'), await calls('a'), await calls('b')]).toEqual([1, 0, 1]);
  await jest.advanceTimersByTimeAsync(20 * 60_000);
  expect(await calls('a')).toBe(1);
  call.mockResolvedValue({ QueueitToken: 'e_1~rt_idle~h_2', QueueUrl: start });
  expect([await calls('c'), await calls('c')]).toEqual([1, 1]);
});
