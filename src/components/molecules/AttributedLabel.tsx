import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { leftToRight } from '#/platform/look/mirror';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text, type TextSize } from '../atoms/Text';
import type { TextWeight } from '../atoms/useTextAtom';
import { splitAtLink } from './splitAtLink';

interface Props {
  attributedString: string;
  /** The part of it that can be tapped. */
  activeString: string;
  onPressActiveString?: () => void;
  activeStringAttributesStyles?: StyleProp<TextStyle>;
  regularStringAttributesStyles?: StyleProp<TextStyle>;
  activeStringTextType?: TextSize;
  regularStringTextType?: TextSize;
  activeStringFontType?: TextWeight;
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A line of text with one link in it. */
export function AttributedLabel({
  attributedString,
  activeString,
  onPressActiveString,
  activeStringAttributesStyles,
  regularStringAttributesStyles,
  activeStringTextType = 'small',
  regularStringTextType = 'small',
  activeStringFontType,
  containerStyle,
  testId = 'AttributedLabelReferrals',
}: Props) {
  const pieces = splitAtLink(attributedString, activeString);
  if (!pieces) return null;
  const isForeign = I18nService.isRTL && !/[\u0600-\u06FF]/.test(attributedString);
  return (
    <View
      dir={isForeign ? 'ltr' : undefined}
      style={[styles.row, isForeign && styles.foreign, containerStyle]}
    >
      {/* One text around the pieces, so that they flow from line to line as a sentence. */}
      <Text
        type={regularStringTextType}
        style={[styles.sentence, I18nService.isRTL && !isForeign && styles.arabic]}
      >
        {pieces.map(({ name, text }) =>
          name === 'Active' ? (
            <Text
              key={name}
              type={activeStringTextType}
              textType={activeStringFontType}
              accessibilityRole="link"
              onPress={onPressActiveString}
              style={[styles.active, activeStringAttributesStyles]}
              {...AutomationUtils.testProps(`txt${name}${testId}`)}
            >
              {text}
            </Text>
          ) : (
            <Text
              key={name}
              type={regularStringTextType}
              style={[styles.regular, regularStringAttributesStyles]}
              {...AutomationUtils.testProps(`txt${name}${testId}`)}
            >
              {text}
            </Text>
          ),
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Lower than this it never is; large letters and long texts make it grow.
  row: { flex: 1, flexDirection: 'row', minHeight: 22 },
  sentence: { flexShrink: 1 },
  // Also when it begins with a Latin name.
  arabic: { writingDirection: 'rtl' },
  // English words keep their order in an Arabic layout.
  foreign: { ...leftToRight, justifyContent: 'flex-end' },
  regular: { color: theme.colors.jaguar },
  active: { color: theme.colors.aqua },
});
