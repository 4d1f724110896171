import { DateUtil } from '#/i18n/DateUtil';
import { flag, model, settable, text } from '#/utils/model';

const wholeNumber = (digits: string): number => Number.parseInt(digits, 10);

/** What a product's page says about delivery today, and the time left to order for it. */
export class SameDayDeliveryModel extends model('SameDayDeliveryModel', {
  cutoffHours: settable(text('cutoffHours')),
  cutoffMinutes: settable(text('cutoffMinutes')),
  message: text('message'),
  /** An HTML fragment. */
  tooltip: text('tooltip'),
  timerRequired: flag('timerRequired'),
}) {
  get displayMessage(): string {
    return this.message.replace(/\s*<br\s*\/?>\s*/gi, '\n');
  }
  get timerMessage(): string {
    return DateUtil.getTimerMessage(wholeNumber(this.cutoffHours), wholeNumber(this.cutoffMinutes));
  }
  /** Call it when a minute has passed. */
  updateCutOffTime(): void {
    const hours = wholeNumber(this.cutoffHours);
    const minutes = wholeNumber(this.cutoffMinutes);
    if (minutes > 0) this.cutoffMinutes = String(minutes - 1);
    else if (minutes === 0 && hours > 0) {
      this.cutoffMinutes = '59';
      this.cutoffHours = String(hours - 1);
    }
  }
}
