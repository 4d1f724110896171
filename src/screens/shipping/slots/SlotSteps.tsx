import { StyleSheet, View } from 'react-native';
import { HorizontalList } from '#/components/atoms/HorizontalList';
import { Text } from '#/components/atoms/Text';
import type { Delivery } from '#/features/shipping/models/Delivery';
import type { DeliverySlot } from '#/features/shipping/models/DeliverySlot';
import type { Slot } from '#/features/shipping/models/Slot';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { theme } from '#/theme/theme';
import { DeliveryDateTile } from './DeliveryDateTile';
import { brandOf, pickedSlot, type SlotPick } from './slotRules';
import { TimeSlotTile } from './TimeSlotTile';

const { t } = I18nService;
const { colors, layout } = theme;

export interface SlotStepsProps {
  delivery: Delivery;
  pick: SlotPick;
  onValueSelect: (pick: SlotPick) => void;
}

function expressLabel(
  { expressDeliveryCost: [cost] }: Delivery,
  day: DeliverySlot,
  currency: string,
): string {
  const price = cost?.value ?? day.deliveryCharges;
  if (!price?.value) return t('checkOut:express');
  // The backend names the currency in Latin letters, also in Arabic.
  const value = price.formattedNumberValue.split(' ').at(-1) ?? '';
  return t('checkOut:expressDeliveryCharges', {
    deliveryCost: displayPrice(currency, value),
  });
}

/** First a day, then one of its windows, then both in a sentence. */
export function SlotSteps({ delivery, pick, onValueSelect }: SlotStepsProps) {
  const { days } = delivery;
  const currency = useCurrency();
  const { day, window } = pickedSlot(days, pick);
  return (
    <>
      <StepTitle step={1} title={t('checkOut:chooseDeliveryDate')} isDone={!!day} />
      <HorizontalList
        data={days}
        extraData={pick.dateIndex}
        style={styles.days}
        contentContainerStyle={styles.dayRow}
        keyExtractor={(item, index) => item.date + index}
        renderItem={({ item, index }) => (
          <DeliveryDateTile
            day={item}
            isSelected={index === pick.dateIndex}
            isToday={item.isToday}
            expressDelivery={expressLabel(delivery, item, currency)}
            onPress={() => onValueSelect({ dateIndex: index, timeIndex: -1 })}
          />
        )}
      />
      <StepTitle step={2} title={t('checkOut:pickConvenientTime')} isDone={!!window} isWaiting={!day} />
      {day && (
        <View style={styles.windows}>
          {day.slots.map((slot, timeIndex) => (
            <TimeSlotTile
              key={slot.id || slot.slotNo}
              time={slot.getFormattedStartEndTime}
              isSelected={timeIndex === pick.timeIndex}
              onPress={() => onValueSelect({ ...pick, timeIndex })}
            />
          ))}
        </View>
      )}
      {day && window && <Scheduled brand={brandOf(delivery)} day={day} window={window} />}
    </>
  );
}

const StepTitle = (props: { step: number; title: string; isDone: boolean; isWaiting?: boolean }) => (
  <View style={styles.step}>
    <View style={[styles.ring, props.isDone && styles.done, props.isWaiting && styles.waitingRing]}>
      <Text type="smaller" style={[props.isDone && styles.doneNumber, props.isWaiting && styles.waiting]}>
        {props.step}
      </Text>
    </View>
    <Text type="regular" style={[styles.stepTitle, props.isWaiting && styles.waiting]}>
      {props.title}
    </Text>
  </View>
);

function Scheduled({ brand, day, window }: { brand: string; day: DeliverySlot; window: Slot }) {
  const [your, scheduled] = [t('checkOut:your'), t('checkOut:deliveryScheduled')];
  const express = day.isExpress ? t('checkOut:express') : '';
  const name = ConceptUtils.getConceptName(brand);
  const headline = I18nService.isRTL ? [scheduled, name, your, express] : [your, express, name, scheduled];
  return (
    <View style={styles.scheduled} collapsable={false} accessibilityLiveRegion="polite">
      <Text type="regular" textType="bold">
        {headline.filter(Boolean).join(' ')}
      </Text>
      <Text isMuted>{t('checkOut:deliverFurnitureOn')}</Text>
      <Text>{`${day.formattedDate} ${t('checkOut:between')} ${window.getFormattedStartEndTime} ${t('checkOut:hours')}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  days: { marginHorizontal: -layout.screenPadding },
  dayRow: { gap: 12, paddingHorizontal: layout.screenPadding },
  windows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 11 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  stepTitle: { flex: 1 },
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.green,
  },
  done: { backgroundColor: colors.green },
  doneNumber: { color: colors.white },
  waitingRing: { borderColor: colors.silver },
  waiting: { color: colors.silver },
  scheduled: { gap: 2, padding: 12, backgroundColor: colors.ice },
});
