import * as Updates from 'expo-updates';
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
}));

test.each([
  ['a check that fails is made again at every return', () => Promise.reject(new Error('offline')), 3],
  ['a rollback is left alone for a while', async () => ({ reason: 'updatePreviouslyFailed' }), 1],
])('%s', async (_, answer, checks) => {
  const check = (Updates.checkForUpdateAsync as jest.Mock).mockReset().mockImplementation(answer);
  codeUpdate.follow();
  for (let turn = 0; turn < 3; turn++) {
    mockTurn('active');
    await new Promise(setImmediate);
  }
  expect(check).toHaveBeenCalledTimes(checks);
});
