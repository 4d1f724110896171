import { perCustomer } from '../perCustomer';
import type { SandboxState } from '../state';
import type { PlacedOrder } from './PlacedOrder';

/** Cancelled or returned, with an "I" while that is in progress. */
export type LineChange = 'CI' | 'C' | 'RI' | 'R';

/** What has become of an order since it was placed. */
export interface Fate {
  /** 0 placed, 1 being packed, 2 shipped or ready to collect, 3 in the shopper's hands. */
  step: number;
  /** By the place among the order's entries, where a bundle counts as one. */
  readonly changes: Map<number, LineChange>;
}

export const lastStep = 3;

export const fates = () => perCustomer((): Fate => ({ step: 0, changes: new Map() }));

/** An order's code is its own only within a shop: each shop's examples have the same ones. */
export const fateOf = ({ code, storefront }: PlacedOrder, state: SandboxState): Fate =>
  state.part(fates)(code, storefront.site);

/** Nothing of it is to be delivered: every line is cancelled, or about to be. */
export const isGivenUp = ({ bill }: PlacedOrder, { changes }: Fate): boolean =>
  changes.size === bill.groups.length && [...changes.values()].every((change) => change.startsWith('C'));

/** An entry's status code: without a change, what may be done with it, if anything. */
export function lineStatus(order: PlacedOrder, { step, changes }: Fate, place: number): string | undefined {
  const changed = changes.get(place);
  if (changed || order.status === 'ON_VALIDATION' || order.cart.eGiftCards) return changed;
  if (step < 2) return 'CE';
  const isMadeToOrder = order.bill.groups[place].shares.some(
    ({ found }) => found.product.specials?.role === 'large',
  );
  return step === lastStep && !isMadeToOrder ? 'RE' : undefined;
}

/** Where the whole order stands, in the words of its progress bar. */
export function progressOf({ cart, bill }: PlacedOrder, { step, changes }: Fate): string {
  const changed = [...changes.values()];
  if (changed.length > 0 && changed.length === bill.groups.length) {
    if (changed.every((change) => change === 'C')) return 'Cancelled';
    if (changed.every((change) => change === 'C' || change === 'R')) return 'Returned';
  }
  const way =
    cart.handover?.kind === 'collect' ? ['ReadyForCollection', 'Collected'] : ['Shipped', 'Delivered'];
  return ['Placed', 'Processing', ...way][step];
}
