import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { PlaceOrderButton } from './PlaceOrderButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Covers = Partial<Pick<ComponentProps<typeof PlaceOrderButton>, 'isBusy' | 'isChoosing' | 'isOrdering'>>;

/** A payment step that can be covered, by its spinner or by another screen. */
function open(ordersAtOnce: boolean) {
  const onPress = jest.fn();
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ComponentProps<typeof NavigationContext.Provider>['value'];
  const step = (covers: Covers = {}) => (
    <NavigationContext.Provider value={navigation}>
      <PlaceOrderButton
        mode="COD_PAYMENT_MODE"
        look={{ title: 'Pay', color: '', backgroundColor: '' }}
        appleIcon=""
        isFromBasket
        isBusy={false}
        isChoosing={false}
        isOrdering={false}
        {...covers}
        {...{ ordersAtOnce, onPress }}
      />
    </NavigationContext.Provider>
  );
  render(step());
  return {
    /** For a second: longer than a step has to be in sight. */
    spin(why: Covers = {}) {
      screen.rerender(step({ isBusy: true, ...why }));
      act(() => jest.advanceTimersByTime(1000));
      screen.rerender(step());
    },
    cover(isCovered: boolean) {
      isFocused = !isCovered;
      act(() => {
        for (const changed of listeners) changed();
      });
    },
    /** How many of two presses count: one in the first half second, and one after it. */
    pressTwice() {
      onPress.mockClear();
      for (const pause of [390, 100]) {
        act(() => jest.advanceTimersByTime(pause));
        fireEvent.press(screen.getByText('Pay'));
        act(() => jest.advanceTimersByTime(100));
      }
      return onPress.mock.calls.length;
    },
  };
}

test('a press that orders at once is taken half a second after the step came into sight, each time anew', () => {
  const step = open(true);
  step.spin();
  expect(step.pressTwice()).toBe(1);
  step.spin({ isOrdering: true });
  expect(step.pressTwice()).toBe(1);
  step.cover(true);
  step.cover(false);
  expect(step.pressTwice()).toBe(1);
  // It then stays open to presses, also when the shopper has just chosen how to pay.
  expect(step.pressTwice()).toBe(2);
  step.spin();
  expect(step.pressTwice()).toBe(2);
});

test('who chooses how to pay at first sight has seen the step', () => {
  const step = open(true);
  step.spin();
  step.spin({ isChoosing: true });
  expect(step.pressTwice()).toBe(2);
  // A card that comes from another screen is chosen before the step is in sight again.
  step.cover(true);
  step.spin({ isChoosing: true });
  step.cover(false);
  expect(step.pressTwice()).toBe(1);
});

test('a press that has more to ask for is taken at once', () => {
  expect(open(false).pressTwice()).toBe(2);
});
