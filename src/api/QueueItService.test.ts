import { ConfigHelper } from '#/config/ConfigHelper';
import { QueueItService } from './QueueItService';
import { type WaitingRoomResult, waitingRoom } from './waitingRoom';

const listeners = new Map<string, () => void>();
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  jest.spyOn(ConfigHelper, 'shouldShowQueueItVirtualWaitingRoom').mockReturnValue(true);
  jest.spyOn(ConfigHelper, 'getQueuePages').mockReturnValue(['home']);
  jest.spyOn(waitingRoom, 'once').mockImplementation((event, listener) => {
    listeners.set(event, listener);
    return () => listeners.delete(event);
  });
});

const outcomes = async (page: string, run: () => Promise<WaitingRoomResult>) => {
  jest.spyOn(waitingRoom, 'run').mockImplementation(run);
  const told: unknown[] = [];
  QueueItService.tryEnqueue(page, (...outcome) => told.push(outcome.filter(Boolean)));
  await settle();
  return told;
};

test('whatever comes of the waiting room, the caller hears how it goes on', async () => {
  const passed = async (): Promise<WaitingRoomResult> => {
    listeners.get('openingQueueView')?.();
    return { state: 'Passed', queueToken: 't' };
  };
  expect(await outcomes('https://shop.example.com/home', passed)).toEqual([['Open'], ['Pass', 't']]);
  expect(await outcomes('home', async () => ({ state: 'Disabled', queueToken: '' }))).toEqual([
    ['Unavailable'],
  ]);
  expect(await outcomes('home', () => Promise.reject(new Error('No network')))).toEqual([['Unavailable']]);
  expect(await outcomes('country', passed)).toEqual([['NotRequired']]);
  jest.mocked(ConfigHelper.shouldShowQueueItVirtualWaitingRoom).mockReturnValue(false);
  expect(await outcomes('home', passed)).toEqual([['NotRequired']]);
  expect(listeners.size).toBe(0);
});
