import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';
import { KeyboardRoom } from './KeyboardRoom.android';

test('the app stands above the keyboard while that is open', () => {
  const listeners = new Map<string, (event: object) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation(((name: string, listener: () => void) => {
    listeners.set(name, listener);
    return { remove: () => listeners.delete(name) };
  }) as never);
  const { unmount } = render(
    <KeyboardRoom>
      <Text>app</Text>
    </KeyboardRoom>,
  );
  const tell = (name: string, screenY: number) =>
    act(() => listeners.get(name)?.({ endCoordinates: { screenY } }));

  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 900 } } });
  expect(screen.root).toHaveStyle({ paddingBottom: 0 });
  tell('keyboardDidShow', 560);
  expect(screen.root).toHaveStyle({ paddingBottom: 340 });
  tell('keyboardDidHide', 828); // leaves out the bars at the edges
  expect(screen.root).toHaveStyle({ paddingBottom: 0 });
  unmount();
  expect(listeners.size).toBe(0);
});
