/*
 * Follows one page through a change, and checks that both ways back, Android's button and the
 * swipe, are closed and opened again. Back handlers are collected in a set, and stub stacks record
 * the options they are given.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Page } from './Page';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockHandlers = new Set<() => boolean>();
jest.mock('#/platform/device/backButton', () => ({
  onHardwareBack(handler: () => boolean) {
    mockHandlers.add(handler);
    return () => mockHandlers.delete(handler);
  },
}));
jest.mock('#/platform/device/platformOS', () => ({ platformOS: () => 'android' }));

/**
 * Acts like a press of the button: handlers are asked until one returns true.
 */
const isBackTaken = () => [...mockHandlers].some((handler) => handler());

/** A stack, with its options for the screen that it shows. */
const level = (holder?: unknown) => {
  const options: { gestureResponseDistance?: number } = {};
  return { options, getParent: () => holder, setOptions: (given: object) => Object.assign(options, given) };
};

test('nobody goes back while a change is on its way, unless another screen is in front', () => {
  let isFocused = true;
  const listeners = new Set<() => void>();
  const holder = level();
  const navigation = {
    ...level(holder),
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
      // The focus changes before the listeners hear of it, since they may ask `isFocused` at once.
      isFocused = isInFront;
      for (const listener of listeners) listener();
    });

  // Reads the screen's own stack and the one that holds it, as both have to refuse the swipe.
  const swipes = () => [navigation, holder].map(({ options }) => options.gestureResponseDistance);

  const { rerender } = render(draw(false));
  expect(isBackTaken()).toBe(false);
  rerender(draw(true));
  expect(isBackTaken()).toBe(true);
  expect(swipes()).toEqual([0, 0]);
  turn(false);
  expect(isBackTaken()).toBe(false);
  turn(true);
  expect(isBackTaken()).toBe(true);
  rerender(draw(false));
  expect(isBackTaken()).toBe(false);
  expect(swipes()).toEqual([undefined, undefined]);
});
