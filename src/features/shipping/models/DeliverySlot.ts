import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { Price } from '#/models/Price';
import { many, maybe, model, settable, text } from '#/utils/model';
import { OfferedSlot, Slot } from './Slot';

/** A day on which large items can be delivered. Its dates are written in English in both languages. */
export class DeliverySlot extends model('DeliverySlots', {
  date: text('date'),
  deliveryPriority: text('deliveryPriority', 'N'),
  /** The window chosen on this day. */
  slot: settable(maybe(() => Slot, 'slot')),
  storedSlots: many(() => OfferedSlot, 'slots'),
  message: text('message'),
  assemblyCharges: maybe(() => Price, 'assembly_charges'),
  deliveryCharges: maybe(() => Price, 'deliveryCharges'),
}) {
  constructor(date?: string, deliveryPriority?: string, slots?: readonly Slot[]) {
    super({ date, deliveryPriority, storedSlots: slots });
  }

  /** Nothing is delivered today. A day with windows is a later one, whatever the phone's clock says. */
  get isToday(): boolean {
    const today = DateUtil.currentDate(DateFormats.YYYYMMDD, false);
    return this.storedSlots.length === 0 && DateUtil.isSameDate(this.written(DateFormats.YYYYMMDD), today);
  }
  get isExpress(): boolean {
    return this.deliveryPriority === 'E';
  }
  /** Each window once and in order: by id where the first has one, else by number. */
  get slots(): Slot[] {
    const key = this.storedSlots[0]?.id ? 'id' : 'slotNo';
    return this.storedSlots
      .filter((slot, index, all) => all.findIndex((other) => other[key] === slot[key]) === index)
      .sort((one, other) => (one[key] < other[key] ? -1 : 1));
  }

  get dateForApi(): string {
    return this.written(DateFormats.DDMMYYYY);
  }
  /** "1 Jan 2028", with its month in the shopper's language. */
  get formattedDate(): string {
    return DateUtil.withLocalMonth(this.written(DateFormats.DMMMYYYY));
  }
  get dayInString(): string {
    return this.written(DateFormats.ddd);
  }
  get dateInString(): string {
    return this.written(DateFormats.DD);
  }
  /** "Jan" to "Dec". */
  get monthInNumber(): string {
    return this.written(DateFormats.MM);
  }
  get calenderDate(): Date {
    return DateUtil.getDate(this.written(DateFormats.YYYYMMDD));
  }
  private written(pattern: string): string {
    // A day may come as its midnight in the backend's zone. On the phone's clock that can be the day before.
    return DateUtil.convertDate(this.date.replace(/T00:00.*/, ''), pattern, false);
  }
}
