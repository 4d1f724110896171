import type { Cart } from '../cart/Cart';
import { cash } from '../payment/Payment';
import type { LineChange } from './Fate';
import type { PlacedOrder } from './PlacedOrder';

export interface Recipe {
  readonly daysAgo: number;
  readonly lines: number;
  readonly step: number;
  readonly changes?: readonly (LineChange | undefined)[];
  readonly mode?: string;
  /** What credit paid of it, in dirhams. */
  readonly credit?: number;
  /** What a gift card paid of an order that was then undone: that came back as credit. */
  readonly giftCard?: number;
  readonly hasBundle?: boolean;
  readonly isCollected?: boolean;
  readonly eGiftCards?: Cart['eGiftCards'];
  readonly facts?: Partial<PlacedOrder>;
}

const eGiftCards = [
  {
    recipientName: 'Maya Haddad',
    recipientEmail: 'maya@example.com',
    message: 'Happy birthday!',
    fulfillmentStatus: 'FULFILLED',
    dirhams: 200,
  },
  {
    recipientName: 'Sami Haddad',
    recipientEmail: 'sami@example.com',
    message: '',
    fulfillmentStatus: 'IN_PROGRESS',
    dirhams: 100,
  },
];

/** One order in each state. The credit statement lists those with credit or a gift card; 200 dirhams are left. */
export const exampleRecipes = {
  verifying: [1200420, { daysAgo: 0.02, lines: 1, step: 0, facts: { status: 'ON_VALIDATION' } }],
  awaitingCode: [1200410, { daysAgo: 0.3, lines: 2, step: 0, mode: cash, facts: { awaitsCode: true } }],
  processing: [1200400, { daysAgo: 1, lines: 2, step: 1, hasBundle: true }],
  shipped: [1200390, { daysAgo: 2, lines: 5, step: 2, mode: 'PAYPAL' }],
  readyToCollect: [1200380, { daysAgo: 2.5, lines: 1, step: 2, isCollected: true }],
  partlyReturned: [1200345, { daysAgo: 7, lines: 2, step: 3, changes: ['R'] }],
  delivered: [1200234, { daysAgo: 12, lines: 3, step: 3, credit: 40 }],
  collected: [1200200, { daysAgo: 16, lines: 2, step: 3, isCollected: true }],
  giftCards: [1200150, { daysAgo: 21, lines: 0, step: 3, eGiftCards }],
  cancelled: [1200123, { daysAgo: 24, lines: 3, step: 0, changes: ['C', 'C', 'C'], giftCard: 100 }],
  old: [1200012, { daysAgo: 75, lines: 4, step: 3, credit: 60 }],
  returned: [1199901, { daysAgo: 160, lines: 5, step: 3, changes: ['R', 'R', 'R', 'R', 'R'], giftCard: 200 }],
  oldest: [1199790, { daysAgo: 400, lines: 4, step: 3, mode: cash }],
} satisfies Record<string, readonly [code: number, recipe: Recipe]>;
