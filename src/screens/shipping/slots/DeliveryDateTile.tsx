import { StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Label } from '#/components/atoms/Label';
import { Text } from '#/components/atoms/Text';
import type { DeliverySlot } from '#/features/shipping/models/DeliverySlot';
import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';

const { colors } = theme;

interface Props {
  day: DeliverySlot;
  isSelected: boolean;
  isToday: boolean;
  /** What stands under an express day. */
  expressDelivery: string;
  onPress: () => void;
}

export function DeliveryDateTile({ day, isSelected, isToday, expressDelivery, onPress }: Props) {
  const marker = { backgroundColor: day.isExpress ? colors.watermelon : colors.green };
  const isOffered = day.slots.length > 0;
  const isExpress = isOffered && day.isExpress;
  const message = isExpress ? expressDelivery : isToday && I18nService.t('checkOut:today');
  const isFilled = isSelected && isOffered;
  return (
    <ChoiceArea kind="radio" isChosen={isFilled} disabled={!isOffered} style={styles.tile} onPress={onPress}>
      <Text type="smaller" isMuted>
        {DateUtil.getWeekdayName(day.dayInString)}
      </Text>
      <View style={[styles.box, isFilled && marker]}>
        <Text type="large" textType="bold" style={isFilled && styles.white}>
          {day.dateInString}
        </Text>
        <Text type="smaller" style={isFilled ? styles.white : styles.grey}>
          {DateUtil.getMonthName(day.monthInNumber)}
        </Text>
        <View style={[styles.strip, isOffered && marker]}>{isToday && <View style={styles.dot} />}</View>
      </View>
      {!!message && (
        <Label isMuted style={[styles.message, isExpress && styles.express]}>
          {message}
        </Label>
      )}
    </ChoiceArea>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 4 },
  box: {
    width: 64,
    minHeight: 64,
    alignItems: 'center',
    paddingTop: 6,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.lightGray,
  },
  strip: { alignSelf: 'stretch', height: 6, marginTop: 'auto', alignItems: 'center' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.primaryColor },
  grey: { color: colors.mediumGray },
  white: { color: colors.white },
  // Wider than the tile, without pushing its neighbours apart.
  message: { width: 96, marginHorizontal: -16, textAlign: 'center' },
  express: { color: colors.watermelon },
});
