import type { Cart } from '../cart/Cart';
import { cartBook } from '../cart/cartBook';
import type { SandboxState } from '../state';
import type { Reservation } from './Handover';

export const timeWindows = [
  { slotNo: 1, startTime: '09:00', endTime: '12:00' },
  { slotNo: 2, startTime: '12:00', endTime: '15:00' },
  { slotNo: 3, startTime: '15:00', endTime: '18:00' },
  { slotNo: 4, startTime: '18:00', endTime: '21:00' },
] as const;

/** Deliveries in one window of one region. */
const capacity = 2;
const daysAhead = 8;

type Window = Pick<Reservation, 'region' | 'date' | 'slotNo'>;

function dateIn(days: number): string {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + days))
    .toISOString()
    .slice(0, 10);
}

const reservationOf = ({ handover }: Cart) => (handover?.kind === 'home' ? handover.slot : undefined);

/** The vans' time: open carts hold a window, orders keep it. */
class SlotBook {
  private readonly kept: Window[] = [];

  constructor(private readonly state: SandboxState) {}

  /** Whether a window is still to come and has room for this cart, whose own reservation is no rival. */
  isFree({ region, date, slotNo }: Window, cart: Cart): boolean {
    if (date < dateIn(1)) return false;
    const rivals = this.state.part(cartBook).all.filter((other) => other !== cart);
    const taken = [...this.kept, ...rivals.map(reservationOf)].filter(
      (it) => it?.region === region && it.date === date && it.slotNo === slotNo,
    );
    return taken.length < capacity;
  }

  /** The days that still have room. Tomorrow is an express day. */
  daysFor(region: string, cart: Cart) {
    return Array.from({ length: daysAhead }, (_, index) => {
      const date = dateIn(index + 1);
      const windows = timeWindows.filter(({ slotNo }) => this.isFree({ region, date, slotNo }, cart));
      return { date, isExpress: index === 0, windows };
    }).filter(({ windows }) => windows.length > 0);
  }

  /** For an order that is placed. */
  keep(window: Window): void {
    this.kept.push(window);
  }

  fill(region: string, inDays: number, slotNo: number): void {
    for (let n = 0; n < capacity; n++) this.keep({ region, date: dateIn(inDays), slotNo });
  }
}

export const slotBook = (state: SandboxState) => new SlotBook(state);
