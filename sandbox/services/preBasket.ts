import { billOf } from '../cart/billOf';
import { cartOf, cartPath } from '../cart/cartBook';
import { findProduct } from '../catalogue/findProduct';
import { offerAnswer } from '../catalogue/offerAnswer';
import { productAnswer, railAnswer, relatedTo } from '../catalogue/productAnswer';
import { promotionOf } from '../catalogue/promotionOf';
import { stockBook } from '../catalogue/stockBook';
import { textOf } from '../data/countries';
import type { Service } from '../service';
import { sum } from '../sum';
import { viewerOf } from '../viewerOf';

type Route = { Params: { code: string } };

const addOneMore = textOf('Add one more:|أضف قطعة أخرى:');

/** What the screen after an add shows: the cart's sum, what goes with the product, and an offer within reach. */
export const commerce: Service = (app, state) => {
  const path = `${cartPath}/preBasketPage/product/:code`;

  app.get<Route>(path, async (request) => {
    const [cart, viewer] = [cartOf(request, state), viewerOf(request)];
    const find = (code: string) => state.part(stockBook).stocked(findProduct(cart.country, code));
    const added = find(request.call.input.addedProduct || request.params.code);
    const { product } = find(request.params.code);
    const { money, subTotal } = billOf(cart, state);
    const targets = relatedTo(product, viewer).map(({ colors: [color] }) => ({
      ...productAnswer(find(color.code), viewer),
      productReferences: [],
    }));
    return {
      baseProductCode: product.code,
      basketTotalItems: sum(cart.lines, ({ quantity }) => quantity),
      basketSubtotal: money.price(subTotal),
      addedProductToBasket: railAnswer(added, viewer),
      productReferences: targets.map((target) => ({ referenceType: 'CROSSELLING', quantity: 1, target })),
      totalAmount: money.price(sum(targets, ({ price }) => money.of(price.value))),
    };
  });

  app.get<Route>(`${path}/potentialPromotion`, async (request) => {
    const [cart, viewer] = [cartOf(request, state), viewerOf(request)];
    const productOf = (code: string) => findProduct(cart.country, code).product;
    const product = productOf(request.params.code);
    const promotion = promotionOf(product);
    const pieces = sum(cart.lines, (line) =>
      promotionOf(productOf(line.code)) === promotion ? line.quantity : 0,
    );
    if (!promotion || pieces % promotion.pieces === 0) return { potentialPromotions: [] };
    return {
      potentialPromotions: offerAnswer(product, viewer).potentialPromotions.map((offer) => ({
        ...offer,
        promotionType: 'POTENTIAL_PRODUCT_PROMOTION',
        couldFireMessages: [`${addOneMore[viewer.language]} ${promotion.title[viewer.language]}`],
      })),
    };
  });
};
