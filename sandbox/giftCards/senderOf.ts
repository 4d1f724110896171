import { invalid } from '../refusal';
import type { Sender } from './EGiftCard';

/** The billing details of a gift-card basket: who buys, and no place. */
export function senderOf(body: unknown): Sender {
  const { firstName, email, cellphone } = (body ?? {}) as Partial<Sender>;
  if (!firstName) throw invalid('firstName', 'The sender needs a name');
  if (!email?.includes('@')) throw invalid('email', 'The sender needs an e-mail address');
  if (!cellphone?.startsWith('+')) throw invalid('cellphone', 'A number begins with its dialling code');
  return { firstName, email, cellphone };
}
