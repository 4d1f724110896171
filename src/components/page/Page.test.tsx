import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Page } from './Page';

const mockHandlers = new Set<() => boolean>();
jest.mock('#/platform/device/backButton', () => ({
  onHardwareBack(handler: () => boolean) {
    mockHandlers.add(handler);
    return () => mockHandlers.delete(handler);
  },
}));
jest.mock('#/platform/device/platformOS', () => ({ platformOS: () => 'android' }));

const isBackTaken = () => [...mockHandlers].some((handler) => handler());

test('nobody goes back while a change is on its way, unless another screen is in front', () => {
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const draw = (isChanging: boolean) => (
    <NavigationContext.Provider value={navigation as never}>
      <Page isChanging={isChanging} />
    </NavigationContext.Provider>
  );
  const turn = (isInFront: boolean) =>
    act(() => {
      isFocused = isInFront;
      for (const listener of listeners) listener();
    });

  const { rerender } = render(draw(false));
  expect(isBackTaken()).toBe(false);
  rerender(draw(true));
  expect(isBackTaken()).toBe(true);
  turn(false);
  expect(isBackTaken()).toBe(false);
  turn(true);
  expect(isBackTaken()).toBe(true);
  rerender(draw(false));
  expect(isBackTaken()).toBe(false);
});
