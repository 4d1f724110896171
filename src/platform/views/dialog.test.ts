import { Alert, AppState } from 'react-native';
import { showDialog } from './dialog';

test('what is said while an iPhone is away from the app waits for it, and comes once with its buttons', () => {
  const shown = jest.spyOn(Alert, 'alert').mockReturnValue();
  const listeners = new Set<(state: string) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as () => void);
    return { remove: () => listeners.delete(listener as () => void) } as never;
  });
  const turn = (state: typeof AppState.currentState) => {
    AppState.currentState = state;
    for (const listener of [...listeners]) listener(state);
  };

  turn('background');
  const buttons = [{ text: 'Retry', onPress: jest.fn() }];
  showDialog('No connection', 'Try again', buttons, { cancelable: false });
  showDialog('Signed out');
  turn('inactive');
  expect(shown).not.toHaveBeenCalled();
  turn('active');
  turn('background');
  turn('active');
  expect(shown.mock.calls).toEqual([
    ['No connection', 'Try again', buttons, { cancelable: false }],
    ['Signed out', undefined, undefined, undefined],
  ]);

  showDialog('At once');
  expect(shown).toHaveBeenCalledTimes(3);
});
