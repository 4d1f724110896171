import { act, render, screen } from '@testing-library/react-native';
import { Modal as PhoneModal, Text, View } from 'react-native';
import { Modal, ModalPlace } from './Modal';

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
beforeEach(() => jest.useFakeTimers());
// All pages share one line.
afterEach(() => wait(5000));

const open = () => ['first', 'second'].filter((name) => screen.queryByText(name));
/** What the phone says once a modal has slid in, or away. */
const tell = (event: 'onShow' | 'onDismiss', place = 0) =>
  act(() => screen.UNSAFE_getAllByType(PhoneModal)[place].props[event]({}));

const sheet = (name: string, visible = true) => (
  <Modal key={name} visible={visible}>
    <Text>{name}</Text>
  </Modal>
);
const inPlace = (name: string) => <ModalPlace content={name}>{sheet(name)}</ModalPlace>;

const changes = [
  ['the one before it', [sheet('first')], [sheet('first', false), sheet('second')]],
  ['the one whose place it takes', inPlace('first'), inPlace('second')],
] as const;

test.each(changes)('a modal opens when %s has slid away', (_, before, after) => {
  const { rerender } = render(<View>{before}</View>);
  tell('onShow');
  rerender(<View>{after}</View>);
  expect(open()).toEqual([]);
  tell('onDismiss');
  expect(open()).toEqual(['second']);
});

test.each(changes)('a modal waits for %s also when that was closed before it came', (_, before, after) => {
  const { rerender } = render(<View>{before}</View>);
  rerender(<View>{after}</View>);
  expect(open()).toEqual(['first']);
  tell('onShow');
  expect(open()).toEqual([]);
  tell('onDismiss');
  expect(open()).toEqual(['second']);
});

test('a modal that was taken out of the page keeps another one waiting no longer than it slides', () => {
  const { rerender } = render(<View>{[sheet('first')]}</View>);
  tell('onShow');
  rerender(<View>{[sheet('second')]}</View>);
  expect(open()).toEqual([]);
  wait(600);
  expect(open()).toEqual(['second']);
});

test('a modal that is closed stays until the one that lies on it has slid away', () => {
  const both = (visible: boolean) => (
    <Modal visible={visible}>
      <Text>first</Text>
      {sheet('second')}
    </Modal>
  );
  const { rerender } = render(both(true));
  tell('onShow', 0);
  tell('onShow', 1);
  rerender(both(false));
  wait(1000);
  expect(open()).toEqual(['first']);
  tell('onDismiss', 1);
  wait(100);
  expect(open()).toEqual([]);
});

test.each(changes)('a modal does not wait for ever for %s, when that never comes', (_, before, after) => {
  const { rerender } = render(<View>{before}</View>);
  rerender(<View>{after}</View>);
  wait(5000);
  expect(open()).toEqual(['second']);
});
