import { userCall } from '#/api/commerceCall';
import type { QueryParams } from '#/http/HttpTransport';
import type { CartIds } from './CartRequests';

/** What every call about a basket is made of, read afresh: who asks and where, the basket, and the app's id. */
export const cartCall = <Path extends object = object>(
  { cartId, guid }: CartIds,
  params: QueryParams = {},
  path?: Path,
) => userCall(params, { cartId, guid, ...(path as Path) });
