import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { Button } from '../atoms/Button';
import { Text, type TextSize } from '../atoms/Text';
import { AlertModal, type AlertModalProps } from './AlertModal';

const { colors } = theme;

interface Props
  extends Pick<AlertModalProps, 'modalContentStyle' | 'descriptionStyles' | 'titleStyles' | 'forceRtl'> {
  /** Without it there is no glyph, only the question. */
  labelMessage?: string;
  /** Opens and closes the explanation: the caller flips `isModelVisible`. */
  onToggleModel?: () => void;
  isModelVisible?: boolean;
  modelTitle?: string;
  modelDescription?: string;
  modelCancelText?: string;
  isNegativeButtonRequired?: boolean;
  modelConfirmText?: string;
  onDiscardModel?: () => void;
  iconName?: GlyphName;
  testId?: string;
  textSize?: TextSize;
  textColor?: string;
  componentStyle?: StyleProp<ViewStyle>;
}

/** A line of text with a glyph that explains it in a dialog. */
export function LabelWithAlert({
  labelMessage,
  onToggleModel,
  isModelVisible = false,
  modelTitle,
  modelDescription,
  modelCancelText = 'cancel',
  isNegativeButtonRequired = false,
  modelConfirmText = 'confirm',
  onDiscardModel,
  iconName = 'tooltip-delivery',
  testId = 'LoyaltyPoint',
  textSize = 'regular',
  textColor = colors.gray,
  componentStyle,
  ...dialogLook
}: Props) {
  return (
    <View style={[styles.row, componentStyle]}>
      <Text
        type={textSize}
        style={[styles.text, textColor === colors.gray && styles.gray]}
        {...AutomationUtils.testProps(`txtLabel${testId}`)}
      >
        {labelMessage}
      </Text>
      {!!labelMessage && (
        <Button
          icon={iconName}
          iconSize={16}
          iconColor={colors.gray}
          accessibilityLabel={modelTitle ?? labelMessage}
          containerStyle={styles.glyph}
          hitSlop={14}
          onPress={onToggleModel}
          testIdIcon={`icn${testId}`}
          testIdButton={`btnContainer${testId}`}
        />
      )}
      <AlertModal
        {...dialogLook}
        visible={isModelVisible}
        title={modelTitle}
        description={modelDescription}
        requireLineDivider={false}
        cancelText={modelCancelText}
        onCancelPress={onToggleModel}
        onRequestClose={onToggleModel}
        confirmText={isNegativeButtonRequired ? modelConfirmText : undefined}
        onConfirmPress={isNegativeButtonRequired ? onDiscardModel : undefined}
        buttonContainerStyles={styles.buttons}
        testId={`amRewards${testId}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  gray: { color: colors.gray },
  glyph: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: colors.white },
  buttons: { paddingTop: 0 },
});
