import { ShopperTurns } from '../ShopperTurns';

/** What settles how a cart is delivered goes one after the other, or one that is late would undo what was chosen since. */
export const deliveryTurns = new ShopperTurns();
