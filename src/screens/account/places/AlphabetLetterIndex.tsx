import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { Section } from './buildAlphabetSections';

interface Props {
  sectionData: readonly Section[];
  onPressLetter(position: number): void;
}

/** The strip of letters over the end edge of a list. */
export const AlphabetLetterIndex = ({ sectionData, onPressLetter }: Props) => (
  <View style={styles.strip} pointerEvents="box-none">
    {sectionData.map(({ title, index }) => (
      <Touchable
        key={title}
        accessibilityRole="button"
        hitSlop={{ left: 12, right: 12 }}
        style={styles.target}
        onPress={() => onPressLetter(index)}
      >
        <Text
          type={PlatformUtils.isIOS() ? 'small' : 'smaller'}
          allowFontScaling={false}
          style={styles.letter}
        >
          {title}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, bottom: 0, end: 0, width: 20, justifyContent: 'center' },
  // A whole alphabet has to fit on a small phone.
  target: { height: PlatformUtils.isIOS() ? 24 : 20, flexShrink: 1, justifyContent: 'center' },
  letter: { textAlign: 'center', color: theme.colors.gray },
});
