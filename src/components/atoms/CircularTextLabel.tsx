import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from './Text';
import type { TextWeight } from './useTextAtom';

interface Props {
  text: string;
  /** The diameter. */
  size: number;
  textType?: TextWeight;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

export function CircularTextLabel({
  text,
  size,
  textType = 'normal',
  textStyle,
  containerStyle,
  testId = 'circularLabel',
}: Props) {
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, containerStyle]}>
      <Text
        type="regular"
        textType={textType}
        // The circle does not grow with its text.
        maxFontSizeMultiplier={1.2}
        style={[styles.text, textStyle]}
        {...AutomationUtils.testProps(`txt${testId}`)}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    borderWidth: 1.5,
    borderColor: theme.colors.jaguar,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
});
