import { ShopperTurns } from '../ShopperTurns';

/**
 * What settles how a cart is delivered goes one after the other, or one that is late would undo what was chosen since.
 * Only a look at home delivery or the stores lets the others go after `longestHold`: an order that it has changed by then
 * is noticed at the press on "Pay".
 */
export const deliveryTurns = new ShopperTurns();
