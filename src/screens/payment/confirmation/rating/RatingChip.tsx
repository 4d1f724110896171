import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';

interface Props {
  title: string;
  isChosen: boolean;
  onPress(): void;
  testId: string;
  style?: StyleProp<ViewStyle>;
}

/** A score or a reason. */
export function RatingChip({ title, isChosen, onPress, testId, style }: Props) {
  const { componentColor } = useTheme().color.getAllColor;
  const borderColor = componentColor('checkout:ctaText')?.color ?? theme.colors.primaryColor;
  return (
    <ChoiceArea
      kind="radio"
      isChosen={isChosen}
      onPress={onPress}
      style={[styles.chip, isChosen && [styles.chosen, { borderColor }], style]}
      {...AutomationUtils.testProps(testId)}
    >
      <Text>{title}</Text>
    </ChoiceArea>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    maxWidth: '100%',
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: theme.colors.lightGray,
    backgroundColor: theme.colors.white,
  },
  // The thicker border takes its room from the padding: no neighbour moves.
  chosen: { borderWidth: 2, paddingHorizontal: 13 },
});
