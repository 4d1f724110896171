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

  /**
   * Where days are on offer, they come in the calendar's order, after today, which has no windows. Today is left out
   * where the phone's clock has already reached the first of them.
   */
  get deliverySlots(): readonly DeliverySlot[] {
    if (!this.storedDays[0]?.storedSlots.length) return this.storedDays;
    const days = this.storedDays
      .map((day) => ({ day, time: day.calenderDate.getTime() }))
      .sort((one, other) => one.time - other.time);
    const today = new DeliverySlot(this.currentDate);
    const isBehind = today.calenderDate.getTime() < days[0].time;
    return [...(isBehind ? [today] : []), ...days.map(({ day }) => day)];
  }
  set deliverySlots(days: readonly DeliverySlot[]) {
    this.storedDays = days;
  }
}
