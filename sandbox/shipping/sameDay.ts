import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import type { SandboxState } from '../state';
import { largeItems } from './largeItems';

const dayLong = 24 * 60;
const aheadOfUtc = 4 * 60;

/** Only in the Emirates, only what a courier can carry, only from the amount at which delivery is free, and until six. */
class SameDay {
  /** In minutes of the day, by the clock of Dubai. The control door moves it, as nobody can wait for the hour. */
  cutOff = 18 * 60;

  constructor(private readonly state: SandboxState) {}

  /** Until the van of today leaves; nothing, or less, once it has. */
  minutesLeft(): number {
    return this.cutOff - ((Math.floor(Date.now() / 60_000) + aheadOfUtc) % dayLong);
  }

  /** Until the next van leaves, today or tomorrow. */
  minutesToNext(): number {
    const left = this.minutesLeft();
    return left > 0 ? left : left + dayLong;
  }

  carries = (country: string, code: string): boolean =>
    country === 'ae' && !largeItems.isLarge(country, code);

  takes(cart: Cart): boolean {
    const { subTotal, freeFrom } = billOf(cart, this.state);
    const canCarry = cart.lines.every(({ code }) => this.carries(cart.country, code));
    return canCarry && subTotal >= freeFrom && this.minutesLeft() > 0;
  }
}

export const sameDay = (state: SandboxState) => new SameDay(state);
