/*
 * Draws a centred dialog over a dimmed screen, with a title, an optional description and up to two
 * link buttons. The caller owns `visible`: presses go out through the callbacks, and the dialog
 * goes away only when the caller changes that value. Each callback passes through one guard, which
 * ties it to the visibility of the render it was made in.
 */
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { layoutDirection } from '#/platform/look/direction';
import { textEnd } from '#/platform/look/mirror';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Button } from '../atoms/Button';
import { Label } from '../atoms/Label';
import { Text } from '../atoms/Text';
import { useWasOpened } from '../hooks/useWasOpened';

const { colors, viewport } = theme;

export interface AlertModalProps {
  visible?: boolean;
  title?: string;
  description?: string;
  /**
   * An empty or absent text leaves out its button, here and for `confirmText`. With neither, the
   * dialog has no answer to press and relies on `onRequestClose`.
   */
  cancelText?: string;
  confirmText?: string;
  onCancelPress?: () => void;
  onConfirmPress?: () => void;
  /** Android's back button: the dialog never closes itself. */
  onRequestClose?: () => void;
  requireLineDivider?: boolean;
  actionableContainerAlignmentRight?: boolean;
  /** Texts at the end edge, buttons at the start edge. */
  forceRtl?: boolean;
  /**
   * Added to the ids of the backdrop, the heading and the description. The two buttons keep fixed
   * ids, whatever is passed.
   */
  testId?: string;
  modalContentStyle?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  descriptionStyles?: StyleProp<TextStyle>;
  buttonContainerStyles?: StyleProp<ViewStyle>;
  cancelTextStyle?: StyleProp<TextStyle>;
  confirmTextStyle?: StyleProp<TextStyle>;
}

/** The app's own question with up to two answers. */
export function AlertModal({
  visible = false,
  title,
  description,
  cancelText,
  confirmText,
  onCancelPress,
  onConfirmPress,
  onRequestClose,
  requireLineDivider = true,
  actionableContainerAlignmentRight = true,
  forceRtl = false,
  testId = '',
  modalContentStyle,
  titleStyles,
  descriptionStyles,
  buttonContainerStyles,
  cancelTextStyle,
  confirmTextStyle,
}: AlertModalProps) {
  // Keeps the modal out of the tree until the hook reports an opening. It depends on the hook and
  // not on `visible`, because the modal must stay mounted with `visible` false to play its fade.
  // Further hooks would have to go above this return.
  if (!useWasOpened(visible)) return null;
  /** A second press can come while the dialog fades away, and would open one again whose caller flips it. */
  const whileOpen = (answer?: () => void) => () => {
    // `visible` is the value of the render that made the handler. Once the caller has set it to
    // false, the new handlers do nothing: with a caller that toggles, a second press would
    // otherwise turn false back into true.
    if (visible) answer?.();
  };
  // `forceRtl` wins over the alignment prop, so with both true the buttons stand at the start.
  const areButtonsAtEnd = actionableContainerAlignmentRight && !forceRtl;
  // An empty title also falls through to the description, so that a screen reader still has a name
  // for the dialog.
  const name = title || description;
  return (
    <Modal
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={whileOpen(onRequestClose)}
      aria-label={name}
    >
      <View
        style={styles.backdrop}
        dir={layoutDirection()}
        {...AutomationUtils.testProps(`modAlert${testId}`)}
        accessible={false}
      >
        <View style={[styles.box, modalContentStyle]} role="alertdialog" aria-label={name}>
          <ScrollView style={styles.texts} alwaysBounceVertical={false}>
            <Text
              type="small"
              textType="bold"
              style={[styles.text, forceRtl && textEnd, titleStyles]}
              {...AutomationUtils.testProps(`txtHeading${testId}`)}
            >
              {title}
            </Text>
            {!!description && (
              <Label
                type={PlatformUtils.isAndroid() ? 'increasedRegular' : 'regular'}
                style={[styles.text, styles.description, forceRtl && textEnd, descriptionStyles]}
                {...AutomationUtils.testProps(`txtSubHeading${testId}`)}
              >
                {description}
              </Label>
            )}
          </ScrollView>
          {requireLineDivider && <View style={styles.rule} />}
          <View
            style={[
              styles.buttons,
              areButtonsAtEnd ? styles.buttonsAtEnd : styles.buttonsAtStart,
              buttonContainerStyles,
            ]}
          >
            {!!cancelText && (
              <Button
                type="link"
                size="small"
                textType="bold"
                title={cancelText}
                titleStyle={[styles.answer, cancelTextStyle]}
                touchableStyle={styles.button}
                onPress={whileOpen(onCancelPress)}
                testIdButton="btnCancelButton"
                testIdTitle="txtCancelButton"
              />
            )}
            {!!confirmText && (
              <Button
                type="link"
                size="small"
                title={confirmText}
                titleStyle={[styles.answer, confirmTextStyle]}
                touchableStyle={styles.button}
                onPress={whileOpen(onConfirmPress)}
                testIdButton="btnConfirmButton"
                testIdTitle="txtConfirmButton"
              />
            )}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * On a viewport 360 wide the box is about 280 wide. Its height stops at 90% of the backdrop;
 * longer texts scroll inside `texts`, while the divider and the buttons stay below them. Two long
 * answers that do not fit side by side wrap onto separate lines.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.transparentGray,
  },
  box: {
    width: viewport.width * 0.7777,
    maxWidth: '100%',
    maxHeight: '90%',
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  texts: { marginHorizontal: 24, marginVertical: 16 },
  text: { color: colors.black },
  description: { paddingTop: 16 },
  rule: { height: viewport.dividerHeight, marginHorizontal: 25, backgroundColor: colors.lightGray },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 20 },
  buttonsAtEnd: { justifyContent: 'flex-end', paddingTop: 20 },
  buttonsAtStart: { justifyContent: 'flex-start', paddingTop: 12 },
  button: { minHeight: 44, justifyContent: 'center' },
  answer: { color: colors.primaryColor },
});
