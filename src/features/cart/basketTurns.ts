import { ShopperTurns } from '../ShopperTurns';

/**
 * Changes of the basket go one after the other, or a late answer would bring back what another has taken out.
 * Additions follow those changes, but undo nothing: nobody waits for them.
 */
export const basketTurns = new ShopperTurns();
