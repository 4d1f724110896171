import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { Price } from '#/models/Price';
import { many, maybe, model, settable, text } from '#/utils/model';
import { Slot } from './Slot';

/** A day on which large items can be delivered. Its dates are written in English in both languages. */
export class DeliverySlot extends model('DeliverySlots', {
  date: text('date'),
  deliveryPriority: text('deliveryPriority', 'N'),
  /** The window chosen on this day. */
  slot: settable(maybe(() => Slot, 'slot')),
  storedSlots: many(() => Slot, 'slots'),
  message: text('message'),
  assemblyCharges: maybe(() => Price, 'assembly_charges'),
  deliveryCharges: maybe(() => Price, 'deliveryCharges'),
}) {
  constructor(date?: string, deliveryPriority?: string, slots?: readonly Slot[]) {
    super({ date, deliveryPriority, storedSlots: slots });
  }

  get isToday(): boolean {
    return DateUtil.isSameDate(
      this.written(DateFormats.YYYYMMDD),
      DateUtil.currentDate(DateFormats.YYYYMMDD, false),
    );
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
  get formattedDate(): string {
    return this.written(DateFormats.DoMMMYYYY);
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
  get yearInNumber(): string {
    return this.written(DateFormats.YYYY);
  }
  get calenderDate(): Date {
    return DateUtil.getDate(this.written(DateFormats.YYYYMMDD));
  }
  private written(pattern: string): string {
    // A day may come as its midnight in the backend's zone. On the phone's clock that can be the day before.
    return DateUtil.convertDate(this.date.replace(/T00:00.*/, ''), pattern, false);
  }
}
