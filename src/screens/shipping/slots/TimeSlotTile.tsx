import { StyleSheet } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import { theme } from '#/theme/theme';

const { colors } = theme;

interface Props {
  time: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One of two in a row, however narrow the phone. */
export const TimeSlotTile = ({ time, isSelected, onPress }: Props) => (
  <ChoiceArea
    kind="radio"
    isChosen={isSelected}
    hitSlop={4}
    style={[styles.tile, isSelected && styles.chosen]}
    onPress={onPress}
  >
    <Text textType={isSelected ? 'bold' : 'normal'} style={isSelected && styles.chosenText}>
      {time}
    </Text>
  </ChoiceArea>
);

const styles = StyleSheet.create({
  tile: {
    width: '48%',
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.silver,
  },
  chosen: { borderWidth: 2, borderColor: colors.primaryColor },
  chosenText: { color: colors.primaryColor },
});
