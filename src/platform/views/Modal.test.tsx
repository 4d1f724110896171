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

test.each([
  ['the one before it', [sheet('first')], [sheet('first', false), sheet('second')]],
  ['the one whose place it takes', inPlace('first'), inPlace('second')],
])('a modal opens when %s has slid away', (_, before, after) => {
  const { rerender } = render(<View>{before}</View>);
  tell('onShow');
  rerender(<View>{after}</View>);
  expect(open()).toEqual([]);
  tell('onDismiss');
  expect(open()).toEqual(['second']);
});

test.each([
  ['closed before it came', false, [sheet('first', false), sheet('second')]],
  ['taken out of the page', true, [sheet('second')]],
])('a modal that was %s keeps no other waiting', (_, hasCome, after) => {
  const { rerender } = render(<View>{[sheet('first')]}</View>);
  if (hasCome) tell('onShow');
  rerender(<View>{after}</View>);
  expect(open()).toEqual(['second']);
});
