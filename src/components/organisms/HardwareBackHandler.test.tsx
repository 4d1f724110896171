import { act, render } from '@testing-library/react-native';
import { HardwareBackHandler } from './HardwareBackHandler';

type Handler = () => boolean;
const mockHandlers: Handler[] = [];
jest.mock('#/platform/device/backButton', () => ({
  onHardwareBack: (handler: Handler) => {
    mockHandlers.push(handler);
    return () => {
      const place = mockHandlers.indexOf(handler);
      if (place >= 0) mockHandlers.splice(place, 1);
    };
  },
}));

/** The newest is asked first, until one takes the press. */
const pressBack = () => [...mockHandlers].reverse().some((handler) => handler());

function fakeScreen(isFocused = true) {
  const listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };
  const on = (kind: keyof typeof listeners) => (listener: () => void) => {
    listeners[kind].add(listener);
    return () => listeners[kind].delete(listener);
  };
  const emit = (kind: keyof typeof listeners) =>
    act(() => {
      for (const listener of listeners[kind]) listener();
    });
  return { navigation: { isFocused: () => isFocused, onFocus: on('focus'), onBlur: on('blur') }, emit };
}

test('the screen in front takes the button, the root gets what is left', () => {
  const calls: string[] = [];
  const [bundle, product] = [fakeScreen(), fakeScreen()];
  const root = render(<HardwareBackHandler onBack={() => calls.push('root')} />);
  const first = render(
    <HardwareBackHandler navigation={bundle.navigation} onBack={() => calls.push('bundle')} />,
  );
  pressBack();
  bundle.emit('blur');
  const second = render(
    <HardwareBackHandler navigation={product.navigation} onBack={() => calls.push('product')} />,
  );
  // Drawn late, beneath the second.
  const covered = fakeScreen(false);
  const third = render(
    <HardwareBackHandler navigation={covered.navigation} onBack={() => calls.push('covered')} />,
  );
  pressBack();
  second.unmount();
  pressBack();
  bundle.emit('focus');
  pressBack();
  expect(calls).toEqual(['bundle', 'product', 'root', 'bundle']);

  first.unmount();
  third.unmount();
  bundle.emit('focus');
  root.unmount();
  expect(mockHandlers).toEqual([]);
});

test('without a handler the press goes on', () => {
  render(<HardwareBackHandler />);
  expect(pressBack()).toBe(false);
});
