import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { waitingRoom } from '#/api/waitingRoom';
import { ToastHost } from './ToastHost';

const fade = 250;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(() => AlertHelper.dismiss());
  jest.useRealTimers();
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const raise = (kind: 'success' | 'error' | 'warning', toast: Parameters<typeof AlertHelper.error>[0]) =>
  act(() => AlertHelper[kind](toast));

test.each([
  [1850, 'a short one', { message: 'Try again' }],
  [
    4200,
    'one of fourteen words',
    { message: 'Your order has not been placed, and you have not been charged.' },
  ],
  [8000, 'one that lists many products', { message: 'Rose Water Hand Cream\n'.repeat(12) }],
  [900, 'one with a time of its own', { message: 'Please try again or pay in another way.', duration: 900 }],
])('a toast stands for %d ms: %s', (time, _, toast) => {
  render(<ToastHost />);
  raise('error', { title: 'Payment failed', ...toast });
  pass(time - 1);
  expect(screen.getByText('Payment failed')).toBeVisible();
  pass(1);
  pass(fade);
  expect(screen.queryByText('Payment failed')).toBeNull();
});

test('a toast that stays goes with a tap', () => {
  render(<ToastHost />);
  raise('success', { title: 'Stays', autoHide: false });
  pass(60_000);
  fireEvent.press(screen.getByText('Stays'));
  pass(fade);
  expect(screen.queryByText('Stays')).toBeNull();
});

test('the next toast takes the place and gets its whole time', () => {
  render(<ToastHost />);
  raise('success', { title: 'First' });
  pass(1800);
  raise('warning', { title: 'Second', message: '  ' });
  expect(screen.queryByText('First')).toBeNull();
  pass(1800);
  expect(screen.getByText('Second')).toBeVisible();
  expect(screen.queryByText('  ')).toBeNull();
});

test('a toast outlasts the queue that covers it', () => {
  const page = jest.spyOn(waitingRoom, 'page').mockReturnValue({} as never);
  const { rerender } = render(<ToastHost />);
  raise('success', { title: 'Signed out' });
  pass(60_000);
  page.mockReturnValue(undefined);
  rerender(<ToastHost />);
  pass(1800);
  expect(screen.getByText('Signed out')).toBeVisible();
  pass(50);
  pass(fade);
  expect(screen.queryByText('Signed out')).toBeNull();
});

test('an iPhone is told to speak a toast', () => {
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  render(<ToastHost />);
  raise('error', { title: '', message: 'With this card the total is 709' });
  pass(1850);
  expect(spoken.mock.lastCall?.[0]).toBe('With this card the total is 709');
});
