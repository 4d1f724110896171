import { act, render, screen } from '@testing-library/react-native';
import { Modal as PhoneModal, Text, View } from 'react-native';
import { Modal, ModalPlace } from './Modal';

const open = () => ['first', 'second'].filter((name) => screen.queryByText(name));
/** What the phone says once the first modal has slid in, or away. */
const tell = (event: 'onShow' | 'onDismiss') =>
  act(() => screen.UNSAFE_getAllByType(PhoneModal)[0].props[event]({}));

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

test('a modal that was taken out of the page keeps no other waiting', () => {
  const { rerender } = render(<View>{[sheet('first')]}</View>);
  tell('onShow');
  rerender(<View>{[sheet('second')]}</View>);
  expect(open()).toEqual(['second']);
});

test.each(changes)('a modal does not wait for ever for %s, when that never comes', (_, before, after) => {
  jest.useFakeTimers();
  const { rerender } = render(<View>{before}</View>);
  rerender(<View>{after}</View>);
  act(() => jest.advanceTimersByTime(5000));
  expect(open()).toEqual(['second']);
});
