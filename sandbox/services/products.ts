import type { FastifyRequest } from 'fastify';
import { type Found, findProduct } from '../catalogue/findProduct';
import { offerAnswer } from '../catalogue/offerAnswer';
import { productAnswer, railAnswer, variantAnswer } from '../catalogue/productAnswer';
import { reviewBook } from '../catalogue/reviewBook';
import type { Role } from '../catalogue/specialProducts';
import { StockBook, stockBook } from '../catalogue/stockBook';
import { findSizeGuide } from '../data/sizeGuides';
import { perCustomer } from '../perCustomer';
import { invalid, missingField, notFound } from '../refusal';
import type { Service } from '../service';
import { viewerOf } from '../viewerOf';
import { liveStockAccess } from './liveStock';

type Route = { Params: { code: string } };

/** What each shopper or phone has looked at, the latest first. */
const histories = () => perCustomer((): Found[] => []);

/** Of goods that the warehouses count themselves, the backend only knows an old number, or none at all. */
const oldStock: Partial<Record<Role, number>> = { liveStock: 40, liveSizes: 0 };
const oldStockOf = ({ product }: Found) => product.specials && oldStock[product.specials.role];
const hasLiveStock = (found: Found) => oldStockOf(found) !== undefined;

export const commerce: Service = (app, state) => {
  const products = '/v2/:site/:language/products';

  function find({ call, params }: FastifyRequest<Route>): Found {
    const found = findProduct(call.storefront.country, params.code);
    const level = oldStockOf(found);
    if (level === undefined) return state.part(stockBook).stocked(found);
    const book = new StockBook();
    book.set(found.product.code, level);
    return book.stocked(found);
  }
  const withReviews = <Answer extends Pick<ReturnType<typeof variantAnswer>, 'baseProduct' | 'reviews'>>(
    answer: Answer,
  ) => ({ ...answer, reviews: state.part(reviewBook).reviewsOf(answer.baseProduct, answer.reviews) });

  app.get<Route>(`${products}/:code`, async (request) => {
    const [found, viewer] = [find(request), viewerOf(request)];
    const { userId, deviceId } = request.call.input;
    const history = state.part(histories)(userId ?? deviceId ?? '', viewer.storefront.site);
    const others = history.filter(({ product }) => product.code !== found.product.code);
    history.splice(0, history.length, found, ...others.slice(0, 9));
    return {
      ...withReviews(productAnswer(found, viewer)),
      ...(hasLiveStock(found) && liveStockAccess(viewer, state)),
    };
  });
  app.get<Route>(`${products}/:code/variantDetail`, async (request) =>
    withReviews(variantAnswer(find(request), viewerOf(request))),
  );
  app.get<Route>(`${products}/:code/pricePromotionData`, async (request) =>
    offerAnswer(find(request).product, viewerOf(request)),
  );

  app.get<Route>('/v3/:site/:language/products/:code', async (request) => {
    const [found, viewer] = [find(request), viewerOf(request)];
    const isSetAsked = request.call.input.options === 'PRODUCT_REFERENCES';
    const members = (isSetAsked && found.product.specials?.members) || [];
    return {
      ...railAnswer(found, viewer),
      isProductAddedToCart: false,
      productReferences: members.map(({ code, quantity }) => ({
        referenceType: 'CONSISTS_OF',
        quantity,
        target: railAnswer(findProduct(viewer.storefront.country, code), viewer),
      })),
    };
  });

  app.get(`${products}/recentlyViewedProducts`, async (request) => {
    const { input, storefront } = request.call;
    if (!input.id) throw missingField('id');
    const history = state.part(histories)(input.id, storefront.site);
    return {
      currentPage: 0,
      totalPageCount: 1,
      totalProductCount: history.length,
      // Here a product goes by its own code; the colour that was seen is its chosen variant.
      products: history.map((found) => ({
        ...railAnswer(found, viewerOf(request)),
        code: found.product.code,
        variantType: 'TVGColorVariantProduct',
        variants: [{ code: found.variant.code, isSelected: true }],
      })),
    };
  });

  app.get<Route>(`${products}/sizeGuide/:code`, async ({ call, params }) => {
    const sizeGudideText = findSizeGuide(params.code, call.language);
    if (!sizeGudideText) throw notFound(`There is no size guide ${params.code}`, params.code);
    return { sizeGudideText };
  });

  app.post<Route>(`${products}/outofstockNotifyEmail/:code`, async (request) => {
    const { variant } = find(request);
    if (!/^\S+@\S+\.\S+$/.test(request.call.input.notifyEmail ?? ''))
      throw invalid('notifyEmail', 'This is no e-mail address');
    return { code: variant.code, status: 'SUCCESS' };
  });
};
