import { ShopperTurns } from '../ShopperTurns';

/** For the customer's name, birthday and mobile number. */
export const profileTurns = new ShopperTurns();
