import { type DialogButton, showDialog } from '#/platform/views/dialog';
import { AlertHelper } from './AlertHelper';

jest.mock('#/platform/views/dialog', () => ({ showDialog: jest.fn() }));
const shown = jest.mocked(showDialog);
beforeEach(() => shown.mockClear());

const texts = (buttons: DialogButton[] = []) => buttons.map(({ text, style }) => `${text} (${style})`);

test('the way out stands before the answer, and only a button closes the dialog', () => {
  const [discard, stay] = [jest.fn(), jest.fn()];
  AlertHelper.showAlert(
    'Discard?',
    'All is lost',
    { text: 'Discard', onPress: discard },
    { text: 'Stay', onPress: stay },
  );
  const [title, message, buttons, options] = shown.mock.calls[0];
  expect([title, message, options]).toEqual(['Discard?', 'All is lost', { cancelable: false }]);
  expect(texts(buttons)).toEqual(['Stay (cancel)', 'Discard (default)']);
  buttons?.[0].onPress?.();
  expect([stay, discard].map((handler) => handler.mock.calls.length)).toEqual([1, 0]);
});

test('an empty title counts, an error object shows nothing', () => {
  AlertHelper.showAlert('', 'Message');
  expect(texts(shown.mock.calls[0][2])).toEqual(['ok (default)']);
  AlertHelper.showAlert(new Error('Timeout'), 'Message');
  AlertHelper.showAlert(undefined, 'Message');
  expect(shown).toHaveBeenCalledTimes(1);
});
