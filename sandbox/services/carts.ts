import type { FastifyRequest } from 'fastify';
import type { Cart, Line } from '../cart/Cart';
import { cartAnswer } from '../cart/cartAnswer';
import { cartBook, cartOf, cartPath, cartPathV3 } from '../cart/cartBook';
import { addLines, changeQuantity, lineAt, mergeLines, removeLines } from '../cart/lineChanges';
import { maxAllowedVouchers } from '../cart/offers';
import { plainGoods } from '../cart/plainGoods';
import { stockBook } from '../catalogue/stockBook';
import { invalid, notFound, Refusal } from '../refusal';
import type { Service } from '../service';
import { anonymous } from '../tokens';
import { viewerOf } from '../viewerOf';

type WithBody<Body> = { Body: Partial<Body> | undefined };
type OfEntry = { Params: { entry: string } };

function listIn<T>(list: readonly T[] | undefined, name: string): readonly T[] {
  if (!Array.isArray(list) || list.length === 0)
    throw invalid(name, `The list ${name} is missing`, 'missing');
  return list;
}

const modification = (cart: Cart, quantity: number, quantityAdded: number) => ({
  statusCode: 'success',
  quantity,
  quantityAdded,
  totalQuantity: cart.lines.reduce((sum, line) => sum + line.quantity, 0),
});

/** A cart's life and its lines, up to the door of the checkout. */
export const commerce: Service = (app, state) => {
  const stock = () => state.part(stockBook);
  const answer = (cart: Cart, request: FastifyRequest) => cartAnswer(cart, viewerOf(request), state);

  app.post<{ Params: { user: string } }>('/v2/:site/:language/users/:user/carts', async (request) => {
    const { storefront, input } = request.call;
    const book = state.part(cartBook);
    const owner = request.params.user.toLowerCase();
    if (input.oldCartId === undefined) return answer(book.open(owner, storefront.country), request);

    if (owner === anonymous) throw new Refusal(400, 'CartError', 'A guest cannot merge carts');
    const cart = book.find(owner, storefront.country, input.oldCartId, 'guid');
    const guests = book.find(anonymous, storefront.country, input.toMergeCartGuid);
    mergeLines(cart, guests.lines, stock());
    cart.promoCodes = [...new Set([...cart.promoCodes, ...guests.promoCodes])].slice(0, maxAllowedVouchers);
    book.close(guests);
    return answer(cart, request);
  });
  app.get(cartPath, async (request) => answer(cartOf(request, state), request));
  app.delete(cartPath, async (request, reply) => {
    state.part(cartBook).close(cartOf(request, state));
    return reply.send();
  });

  app.post(`${cartPath}/entries`, async (request) => {
    const cart = cartOf(request, state);
    const { code, qty } = request.call.input;
    const [line] = addLines(cart, [{ code, quantity: qty }], stock());
    return modification(cart, line.quantity, Number(qty));
  });
  app.patch<OfEntry>(`${cartPath}/entries/:entry`, async (request) => {
    const cart = cartOf(request, state);
    const line = lineAt(cart, request.params.entry);
    const before = line.quantity;
    changeQuantity(cart, line, request.call.input.qty, stock());
    return modification(cart, line.quantity, line.quantity - before);
  });
  app.delete<OfEntry>(`${cartPath}/entries/:entry`, async (request, reply) => {
    removeLines(cartOf(request, state), [request.params.entry]);
    return reply.send();
  });
  app.post<WithBody<{ entryNumbers: unknown[] }>>(`${cartPath}/removeentries`, async (request, reply) => {
    removeLines(cartOf(request, state), listIn(request.body?.entryNumbers, 'entryNumbers'));
    return reply.send();
  });

  // A set or a bundle. Missing stock is no error here, but a status.
  app.post<WithBody<{ addToCartProductData: { productCode: string; quantity: number }[] }>>(
    `${cartPathV3}/addProductsToCart`,
    async (request) => {
      const cart = cartOf(request, state);
      const wanted = listIn(request.body?.addToCartProductData, 'addToCartProductData');
      try {
        const lines = wanted.map(({ productCode, quantity }) => ({ code: productCode, quantity }));
        addLines(cart, lines, stock());
        return { statusCode: 'SUCCESS' };
      } catch (error) {
        if (error instanceof Refusal && error.details.reason === 'noStock') return { statusCode: 'noStock' };
        throw error;
      }
    },
  );
  app.post<WithBody<{ addToCartProductList: string[] }>>(`${cartPath}/addAllentries`, async (request) => {
    const cart = cartOf(request, state);
    const codes = listIn(request.body?.addToCartProductList, 'addToCartProductList');
    const wanted = codes.map((code) => ({ code, quantity: 1 }));
    const [{ code, quantity }] = addLines(cart, wanted, stock());
    return {
      ...modification(cart, quantity, codes.length),
      productsQuantity: { productCode: code, quantity },
    };
  });
};

interface Filling {
  /** So many different products of the site, one piece of each. */
  readonly count?: number;
  readonly site?: string;
  /** Or exactly these. */
  readonly lines?: readonly Line[];
  /** Into this customer's cart; otherwise into the cart that was opened last. */
  readonly customer?: string;
}

export const open: Service = (app, state) => {
  const path = '/sandbox/control/carts';
  const book = () => state.part(cartBook);

  app.get(path, async () => book().all);
  /** The backend forgets all carts. */
  app.delete(path, async () => book().all.splice(0));
  app.post<{ Body: Filling }>(`${path}/fill`, async ({ body }) => {
    const { count = 1, customer, site, lines } = body;
    const cart = customer ? book().open(customer, site?.slice(-2) ?? 'ae') : book().all.at(-1);
    if (!cart) throw notFound('No cart is open');
    const goods = () =>
      plainGoods(site ?? `orvella${cart.country}`, count).map((code) => ({ code, quantity: 1 }));
    addLines(cart, lines ?? goods(), state.part(stockBook));
    return cart;
  });
};
