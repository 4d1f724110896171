import { type DialogButton, showDialog } from '#/platform/views/dialog';
import { AlertHelper } from './AlertHelper';
import { FlashMessages } from './FlashMessages';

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

test('a message that explains the failures of the moment is the last word, but for one that stays', () => {
  AlertHelper.error({ title: 'Signed out', explainsFailures: true });
  AlertHelper.error({ title: 'Failed' });
  AlertHelper.inform('', 'Failed');
  expect(FlashMessages.current()?.message).toBe('Signed out');
  expect(shown).not.toHaveBeenCalled();
  AlertHelper.error({ title: 'No shop', autoHide: false });
  expect(FlashMessages.current()?.message).toBe('No shop');
  AlertHelper.inform('', 'Failed');
  expect(shown).toHaveBeenCalledTimes(1);
});
