import { StyleSheet } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { isSecondTap } from '#/platform/device/isSecondTap';
import { theme } from '#/theme/theme';

export const placeRowHeight = 40;

interface Props {
  name: string;
  isChosen?: boolean;
  onPress(): void;
}

export const PlaceRow = ({ name, isChosen, onPress }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={name}
    style={styles.row}
    onPress={(event) => isSecondTap(event) || onPress()}
  >
    <Text type="small" numberOfLines={1} maxFontSizeMultiplier={1.6} style={styles.name}>
      {name}
    </Text>
    {isChosen && <Icon name="check" size={16} color={theme.colors.primaryColor} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: placeRowHeight,
    paddingStart: theme.layout.screenPadding,
    paddingEnd: 36,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.lightGray,
  },
  name: { flex: 1 },
});
