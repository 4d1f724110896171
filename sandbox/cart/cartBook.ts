import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { Refusal } from '../refusal';
import type { SandboxState } from '../state';
import { anonymous } from '../tokens';
import type { Cart } from './Cart';

/** All open carts, oldest first. The brands of a country share them. */
export class CartBook {
  all: Cart[] = [];
  private lastCode = 70_001_000;

  /** A guest gets a new cart each time, a customer the one that is open. */
  open(owner: string, country: string): Cart {
    const known = this.all.find((cart) => cart.owner === owner && cart.country === country && !cart.isDirect);
    return known && owner !== anonymous ? known : this.add({ owner, country });
  }

  openDirect(owner: string, country: string): Cart {
    return this.add({ owner, country, isDirect: true });
  }

  /** Its guid is its code: the app names a gift-card basket by the same id for guests and customers. */
  openForGiftCards(owner: string, country: string): Cart {
    const cart = this.add({ owner, country, isDirect: true, eGiftCards: [] });
    return Object.assign(cart, { guid: cart.code });
  }

  private add(kind: Pick<Cart, 'owner' | 'country' | 'isDirect' | 'eGiftCards'>): Cart {
    const ids = { code: String(++this.lastCode), guid: randomUUID(), ...kind };
    const cart = { ...ids, lines: [], promoCodes: [], giftCards: [], points: 0, donation: 0 };
    this.all.push(cart);
    return cart;
  }

  /** A guest's cart goes by its guid, a customer's by its code. */
  find(owner: string, country: string, id = '', by: 'guid' | 'code' = owner === anonymous ? 'guid' : 'code') {
    const cart = this.all.find((it) => it.owner === owner && it.country === country && it[by] === id);
    if (!cart) throw new Refusal(400, 'CartError', 'Cart not found.', { reason: 'notFound', subject: id });
    return cart;
  }

  close(cart: Cart): void {
    this.all = this.all.filter((other) => other !== cart);
  }
}

export const cartBook = () => new CartBook();

export const cartPath = '/v2/:site/:language/users/:user/carts/:cart';
export const cartPathV3 = cartPath.replace('v2', 'v3');

/** The cart that a call below `cartPath` names. */
export function cartOf({ params, call }: FastifyRequest, state: SandboxState): Cart {
  const { user, cart } = params as Record<string, string>;
  return state.part(cartBook).find(user.toLowerCase(), call.storefront.country, cart);
}
