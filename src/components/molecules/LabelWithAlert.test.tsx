import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import type { ModalProps } from 'react-native';
import { LabelWithAlert } from './LabelWithAlert';

let mockDialog: ModalProps;
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`.
jest.mock('#/platform/views/Modal', () => ({
  Modal: (props: ModalProps) => {
    mockDialog = props;
    return null;
  },
}));

function Explained() {
  const [isOpen, setOpen] = useState(true);
  return <LabelWithAlert isModelVisible={isOpen} onToggleModel={() => setOpen(!isOpen)} />;
}

test('a press that comes while the explanation fades away does not open it again', () => {
  render(<Explained />);
  // Reads the newest props at each press, so the second one uses the handler rendered after
  // closing.
  const pressBack = () => act(() => mockDialog.onRequestClose?.({} as never));
  pressBack();
  expect(mockDialog.visible).toBe(false);
  pressBack();
  expect(mockDialog.visible).toBe(false);
});
