import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { many, model, settable, text } from '#/utils/model';
import { DeliverySlot } from './DeliverySlot';

const today = () => DateUtil.currentDate(DateFormats.DDMMMYYYY, false);

/** The days on which one brand delivers. */
export class DeliveryMainSlot extends model('DeliveryMainSlot', {
  concept: text('concept'),
  storedDays: settable(
    many(
      () => DeliverySlot,
      'deliverySlots',
      () => [new DeliverySlot(today())],
    ),
  ),
}) {
  readonly currentDate = today();

  /** Where days are on offer, today joins them without windows, and they come in the calendar's order. */
  get deliverySlots(): readonly DeliverySlot[] {
    if (!this.storedDays[0]?.storedSlots.length) return this.storedDays;
    return [new DeliverySlot(this.currentDate), ...this.storedDays]
      .map((day) => ({ day, time: day.calenderDate.getTime() }))
      .sort((one, other) => one.time - other.time)
      .map(({ day }) => day);
  }
  set deliverySlots(days: readonly DeliverySlot[]) {
    this.storedDays = days;
  }
}
