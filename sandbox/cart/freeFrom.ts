import type { Text } from '../data/countries';
import { Money } from './Money';
import { delivery } from './offers';

/** The amount from which an order is delivered free, for the middle of a sentence. */
export function freeFrom(country: string): Text {
  const money = new Money(country);
  const amount = money.ofDirhams(delivery.freeFrom(country));
  return { en: money.inWords(amount, 'en'), ar: money.inWords(amount, 'ar') };
}
