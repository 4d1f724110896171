import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Label } from '#/components/atoms/Label';
import { Text } from '#/components/atoms/Text';
import { isolatedRanges } from '#/i18n/isolatedRanges';
import type { StoreModel } from '#/models/StoreModel';
import { theme } from '#/theme/theme';

const { colors } = theme;

interface Props {
  store: StoreModel;
  /** A tick in place of its number. */
  isSelected: boolean;
  workingHoursTitle?: string;
  addressNumberLines?: number;
  workingHoursNumberLines?: number;
  /** Stands at the end of the name's line. */
  corner?: ReactNode;
}

/** A store's number, name, address and hours. */
export const ClickCollectStoreItem = ({
  store,
  isSelected,
  workingHoursTitle,
  addressNumberLines = 2,
  workingHoursNumberLines = 2,
  corner,
}: Props) => (
  <View style={styles.row}>
    <View style={[styles.disc, isSelected && styles.ticked]} testID={isSelected ? 'viwStoreTick' : undefined}>
      {isSelected ? (
        <Icon name="check" size={14} color={colors.white} />
      ) : (
        <Label textType="bold" allowFontScaling={false} style={styles.number}>
          {store.index}
        </Label>
      )}
    </View>
    <View style={styles.words}>
      <Text type="regular" textType="bold" numberOfLines={2}>
        {store.displayName}
      </Text>
      <Text numberOfLines={addressNumberLines} isMuted>
        {store.address.formattedAddress}
      </Text>
      {!!workingHoursTitle && !!store.workingHours && (
        <Text type="smaller" textType="bold">
          {workingHoursTitle}
        </Text>
      )}
      <Text type="smaller" numberOfLines={workingHoursNumberLines} isMuted>
        {isolatedRanges(store.workingHours)}
      </Text>
    </View>
    {corner}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.primaryColor,
  },
  ticked: { backgroundColor: colors.green },
  number: { color: colors.white },
  words: { flex: 1 },
});
