/*
 * Draws a label line, an optional help text and the field itself in one column. The label goes two
 * ways: it is shown as text, and `FieldLabel` passes it down by context, where a text input inside
 * picks it up as its name. The help text is made once and placed either in the label line, above
 * the field or below it.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';
import type { TextWeight } from '../atoms/useTextAtom';
import { FieldLabel } from './FieldLabel';

interface Props {
  children?: ReactNode;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  labelTextType?: TextWeight;
  isOptional?: boolean;
  helpText?: string;
  /** Puts the help text behind the label. */
  alignHelpTextWithLabel?: boolean;
  /** Where the help text stands otherwise: before the field, or under it. */
  helpTextPosition?: 'default' | 'bottom';
  showToolTip?: boolean;
  /**
   * Called by the tooltip button alone, so it has no effect without `showToolTip`.
   */
  onTooltipPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The frame around a field: its label, a marker, a help text, a tooltip. */
export const FormField = memo(function FormField({
  children,
  label = '',
  labelStyle,
  labelTextType = 'normal',
  isOptional = false,
  helpText = '',
  alignHelpTextWithLabel = false,
  helpTextPosition = 'default',
  showToolTip = false,
  onTooltipPress,
  containerStyle,
}: Props) {
  const { t } = useTranslation();
  // With `alignHelpTextWithLabel` the help text becomes the marker behind the label, and `help`
  // below turns false so that it is not drawn twice.
  const markerText = alignHelpTextWithLabel ? helpText : null;
  // The word for an optional field goes before an aligned help text: only one marker fits.
  const marker = isOptional ? t('optional') : markerText;
  const help = helpText !== '' && !alignHelpTextWithLabel && (
    <Text type="small" isMuted {...AutomationUtils.testProps('txtHelpText')}>
      {helpText}
    </Text>
  );
  // The label line is left out when label, marker and tooltip are all missing, so a bare field
  // gets no empty line above it.
  return (
    <View style={containerStyle}>
      {!!(label || marker || showToolTip) && (
        <View style={styles.labelLine}>
          <Text
            type="small"
            textType={labelTextType}
            style={[theme.form.formLabel, styles.label, labelStyle]}
            {...AutomationUtils.testProps('txtInputTitle')}
          >
            {label}{' '}
            <Text type="small" isMuted {...AutomationUtils.testProps(`txt${marker}`)}>
              {marker}
            </Text>
          </Text>
          {showToolTip && (
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={label}
              style={styles.tooltip}
              onPress={onTooltipPress}
              {...AutomationUtils.testProps('toTooltipCVV')}
            >
              <Icon
                name="tooltip-delivery"
                size={15}
                color={theme.colors.darkGray}
                {...AutomationUtils.testProps('icoTooltip')}
              />
            </Touchable>
          )}
        </View>
      )}
      {helpTextPosition === 'default' && help}
      <FieldLabel value={label}>{children}</FieldLabel>
      {helpTextPosition === 'bottom' && help}
    </View>
  );
});

/**
 * The glyph of 15 with a padding of 15 on each side makes a target of 45. The negative margins
 * take that room back from the layout: at the start 15 - 9 leaves a gap of 6 to the label, at the
 * top 15 - 13 moves the glyph down by 2.
 */
const styles = StyleSheet.create({
  labelLine: { flexDirection: 'row', alignItems: 'flex-start' },
  // The glyph is small, the target around it is not.
  tooltip: { padding: 15, margin: -15, marginStart: -9, marginTop: -13 },
  label: { flexShrink: 1 },
});
