import type { EndpointOptions } from '#/api/endpoint';
import { ANONYMOUS } from '#/api/UserTokenRecord';
import type { CartIds } from './CartRequests';

type Request<Path> = EndpointOptions & { readonly pathParams: Path };
export type Send<Path, Answer> = (request: Request<Path>) => Promise<Answer>;

/** Fills `{cart}`: a guest's basket goes by its guid, a customer's by its code. */
export const ofCart =
  <Path, Answer>(
    send: Send<Path, Answer>,
  ): Send<Omit<Path, 'cart'> & CartIds & { readonly userId: string }, Answer> =>
  ({ pathParams, ...options }) => {
    const { userId, guid, cartId } = pathParams;
    return send({
      ...options,
      pathParams: { ...pathParams, cart: userId === ANONYMOUS ? guid : cartId } as Path,
    });
  };
