import type { FastifyRequest } from 'fastify';
import { notFound } from '../refusal';
import type { SandboxState } from '../state';
import type { Storefront } from '../storefront';
import { orderBook } from './orderBook';
import type { PlacedOrder } from './PlacedOrder';
import { pastOrders } from './pastOrders';

/** A customer's orders in a shop, newest first. The brands of a country share those of this run. */
export const ordersOf = (owner: string, { site, country }: Storefront, state: SandboxState): PlacedOrder[] =>
  [
    ...state.part(orderBook).all.filter(({ cart }) => cart.owner === owner && cart.country === country),
    ...state.part(pastOrders)(owner, site),
  ].sort((a, b) => b.placed.getTime() - a.placed.getTime());

/** The order that a call's address names with `:user` and `:code`. */
export function orderNamed({ params, call }: FastifyRequest, state: SandboxState): PlacedOrder {
  const { user, code } = params as { user: string; code: string };
  const order = ordersOf(user.toLowerCase(), call.storefront, state).find((it) => it.code === code);
  if (!order) throw notFound('There is no such order', code);
  return order;
}
