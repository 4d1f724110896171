import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { getStatusBarHeight } from '#/platform/device/getStatusBarHeight';
import { type DialogButton, showDialog } from '#/platform/views/dialog';
import { theme } from '#/theme/theme';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { type FlashMessage, FlashMessages } from './FlashMessages';
import { inPlainWords } from './inPlainWords';
import { readingTime } from './readingTime';
import { unexplainedFailure } from './unexplainedFailure';

interface AlertButton {
  readonly text: string;
  readonly onPress?: () => void;
}

interface Toast {
  readonly title?: string;
  readonly message?: string;
  /** In milliseconds; as long as it takes to read unless given. */
  readonly duration?: number;
  readonly autoHide?: boolean;
  readonly renderExtraView?: ReactNode;
  /** The last word: while it shows, no failure is told beside it. */
  readonly explainsFailures?: boolean;
}

/** Just under the screen's header. */
const style = {
  marginTop: theme.layout.navToolbarHeight + 2 * StyleSheet.hairlineWidth + getStatusBarHeight(),
};

const show =
  (type: FlashMessage['type'], position?: FlashMessage['position']) =>
  ({ title = '', message = '', duration, autoHide = true, ...toast }: Toast): void => {
    const words = { message: inPlainWords(title), description: inPlainWords(message) };
    FlashMessages.show({
      type,
      position,
      ...words,
      duration: duration ?? readingTime(`${words.message} ${words.description}`),
      autoHide,
      ...toast,
      style,
    });
  };

const isExplained = () => !!FlashMessages.current()?.explainsFailures;

/** Tells the shopper about results and errors. Texts come translated. */
export const AlertHelper = {
  /** Only a button closes the dialog. A title that is no text, such as an error object, shows nothing. */
  showAlert(title: unknown, message?: string, okButton?: AlertButton, cancelButton?: AlertButton): void {
    if (typeof title !== 'string') return;
    const buttons: DialogButton[] = [
      {
        style: 'default',
        text: okButton?.text ?? I18nService.t('common:alertOk'),
        onPress: okButton?.onPress ?? FunctionUtils.noop,
      },
    ];
    if (cancelButton) {
      buttons.unshift({ style: 'cancel', text: cancelButton.text, onPress: cancelButton.onPress });
    }
    const text = title || message ? message : unexplainedFailure();
    showDialog(inPlainWords(title), inPlainWords(text), buttons, { cancelable: false });
  },
  /** A dialog that only wants to be read. */
  inform(title: string, message?: string, onPress?: () => void): void {
    if (!onPress && isExplained()) return;
    AlertHelper.showAlert(title, message, { text: I18nService.t('common:ok'), onPress });
  },
  /** For what did not load and cannot be done without: a form’s lists, or another country. */
  offerRetry(message: string, onRetry: () => void): void {
    const { t } = I18nService;
    AlertHelper.showAlert(
      message,
      '',
      { text: t('common:retry'), onPress: onRetry },
      { text: t('common:cancel') },
    );
  },
  success: show('success'),
  /** A failure that came without words is told all the same. */
  error({ title, message, ...toast }: Toast): void {
    // One that stays has a button under it.
    if (toast.autoHide !== false && isExplained()) return;
    show('danger')({ ...toast, title: title || (message ? title : unexplainedFailure()), message });
  },
  warning: show('info', 'bottom'),
  dismiss: FlashMessages.hide,
  /** At a new press: what the one before has told goes. That somebody was signed out has not been read yet. */
  beginAnew(): void {
    if (!isExplained()) FlashMessages.hide();
  },
};
