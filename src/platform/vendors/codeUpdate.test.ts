import * as Updates from 'expo-updates';
import { firstLink } from '../device/firstLink';
import { codeUpdate } from './codeUpdate';

let mockTurn: (state: string) => void = () => {};
jest.mock('../device/appState', () => ({
  watchAppState: (listener: typeof mockTurn) => {
    mockTurn = listener;
  },
}));
jest.mock('expo-updates', () => ({
  ...jest.requireActual('expo-updates'),
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: async () => ({ isNew: true }),
  reloadAsync: jest.fn(async () => undefined),
}));

const midway = () => true;

test.each([
  ['a check that fails is made again at every return', () => Promise.reject(new Error('offline')), 3],
  ['a rollback is left alone for a while', async () => ({ reason: 'updatePreviouslyFailed' }), 1],
])('%s', async (_, answer, checks) => {
  const check = (Updates.checkForUpdateAsync as jest.Mock).mockReset().mockImplementation(answer);
  codeUpdate.follow(midway);
  for (let turn = 0; turn < 3; turn++) {
    mockTurn('active');
    await new Promise(setImmediate);
  }
  expect(check).toHaveBeenCalledTimes(checks);
});

test('new code waits until the shopper is not midway through a purchase, and opens no link again', async () => {
  firstLink.next = null;
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue({ isAvailable: true } as never);
  let isMidway = true;
  codeUpdate.follow(() => isMidway);
  mockTurn('active');
  await new Promise(setImmediate);
  mockTurn('background');
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
  isMidway = false;
  mockTurn('background');
  await new Promise(setImmediate);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
  expect(await firstLink.read(async () => 'opened before')).toBeNull();
});
