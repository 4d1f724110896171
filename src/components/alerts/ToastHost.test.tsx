import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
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

test('a toast lives 1850 ms unless told otherwise', () => {
  render(<ToastHost />);
  raise('error', { title: 'Failed', message: 'Try again' });
  pass(1849);
  expect(screen.getByText('Failed')).toBeVisible();
  pass(1);
  pass(fade);
  expect(screen.queryByText('Failed')).toBeNull();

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

test('an iPhone is told to speak a toast', () => {
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  render(<ToastHost />);
  raise('error', { title: '', message: 'With this card the total is 709' });
  pass(1850);
  expect(spoken.mock.lastCall?.[0]).toBe('With this card the total is 709');
});
