import { endpoint, filledModelOf, listOf, modelOf, record } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { PreBasket } from '#/models/PreBasket';
import type { ModelClass } from '#/utils/model';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { BillingDetails } from '../payment/models/BillingDetails';
import { CardPromo } from '../payment/models/CardPromo';
import { Delivery } from '../shipping/models/Delivery';
import { ShippingDetails } from '../shipping/models/ShippingDetails';
import { BuyNow } from './models/BuyNow';
import { Cart } from './models/Cart';
import { ChangePayMode } from './models/ChangePayMode';
import { CharityDonation } from './models/CharityDonation';
import { DeliveryEstimate } from './models/DeliveryEstimate';
import { ProductPromotionData } from './models/ProductPromotionData';
import { ProductReferenceEntry } from './models/ProductReferenceEntry';
import { ofCart, type Send } from './ofCart';

const names = HybrisApiNames.carts;
const carts = '/v2/{siteId}/{language}/users/{userId}/carts';
const cart = `${carts}/{cart}` as const;
const cartV3 = '/v3/{siteId}/{language}/users/{userId}/carts/{cart}';
const donation = '/v2/{siteId}/{language}/donation';

const paramsAsBody =
  <Path, Answer>(send: Send<Path, Answer>): Send<Path, Answer> =>
  ({ params, ...request }) =>
    send({ ...request, data: params });

/** The body is an empty record unless the caller has one. */
const withBody =
  <Path, Answer>(send: Send<Path, Answer>): Send<Path, Answer> =>
  ({ data = {}, ...request }) =>
    send({ ...request, data });

/** An answer without a model, of which callers read these members. */
const holding =
  <Members extends object>() =>
  (answer: unknown) =>
    record(answer) as Partial<Members>;

/** For what is stored as it comes, but read first: what no reader can read fails here, not while it is drawn. */
const readable =
  <Members extends object>(type: ModelClass<unknown>) =>
  (answer: unknown) => {
    modelOf(type)(answer);
    return holding<Members>()(answer);
  };

const asCart = modelOf(Cart);
const asBilling = modelOf(BillingDetails);
const unread = (): void => {};

/** Every commerce endpoint of the basket and of its way through checkout. */
export const CartRepository = {
  createCart: endpoint('POST form', carts, names.createCart, asCart),
  mergeCart: endpoint('POST form', carts, names.mergeCart, asCart),
  getCart: ofCart(endpoint('GET', cart, names.getCart, asCart)),
  deleteCart: ofCart(endpoint('DELETE', cart, names.deleteCart, unread)),

  addToCart: ofCart(
    paramsAsBody(
      endpoint('POST form', `${cart}/entries`, names.addToCart, holding<{ statusCode: string }>()),
    ),
  ),
  addMultipleProducts: ofCart(
    endpoint(
      'POST json',
      `${cartV3}/addProductsToCart`,
      names.addMultipleProducts,
      holding<{ statusCode: string }>(),
    ),
  ),
  addAllReferenceProducts: ofCart(
    endpoint(
      'POST json',
      `${cart}/addAllentries`,
      names.addAllReferenceProducts,
      modelOf(ProductReferenceEntry),
    ),
  ),
  updateProductQty: ofCart(
    endpoint('PATCH form', `${cart}/entries/{entryNumber}`, names.updateProductQty, unread),
  ),
  deleteProductFromCart: ofCart(
    endpoint('DELETE', `${cart}/entries/{entryNumber}`, names.deleteProductFromCart, unread),
  ),
  oosRemoveEntryRequest: ofCart(endpoint('POST json', `${cart}/removeentries`, names.oosRemoveEntry, unread)),
  buyNow: endpoint('POST form', `${carts}/buynow-add`, names.buyNow, modelOf(BuyNow)),

  getPreBasketProduct: ofCart(
    endpoint(
      'GET',
      `${cart}/preBasketPage/product/{baseProduct}`,
      names.getPreBasketProduct,
      modelOf(PreBasket),
    ),
  ),
  getPreBasketPromotion: ofCart(
    endpoint(
      'GET',
      `${cart}/preBasketPage/product/{productId}/potentialPromotion`,
      names.getPreBasketPromotions,
      modelOf(ProductPromotionData),
    ),
  ),

  applyVouchers: ofCart(paramsAsBody(endpoint('POST form', `${cart}/vouchers`, names.applyVouchers, record))),
  deleteVoucher: ofCart(endpoint('DELETE', `${cart}/vouchers/{voucherId}`, names.deleteVoucher, record)),
  applyGiftCards: ofCart(endpoint('POST json', `${cart}/gift-card/apply`, names.applyGiftCards, asCart)),
  deleteGiftCard: ofCart(endpoint('POST form', `${cart}/gift-card/remove`, names.deleteGiftCard, asCart)),
  getCharityDonationRequest: endpoint(
    'GET',
    `${donation}/getpartnerdetails`,
    names.charityDonation,
    readable<JsonRecord>(CharityDonation),
  ),
  updateCharityDonation: endpoint(
    'POST json',
    `${donation}/donate`,
    names.updateCharityDonation,
    holding<{ cart: JsonRecord }>(),
  ),

  getShippingDetails: ofCart(
    endpoint(
      'GET',
      `${cart}/shippingDetails`,
      names.getShippingDetails,
      filledModelOf(ShippingDetails, ({ cart, cartValidationResponse }) => cart ?? cartValidationResponse),
    ),
  ),
  getSlots: ofCart(endpoint('GET', `${cart}/region/areas/slots`, names.getSlots, modelOf(Delivery))),
  /** Has no name: reports of its failures give the path. */
  getDeliveryEstimate: ofCart(
    endpoint('GET', `${cart}/getDeliveryEstimate/{area}`, '', modelOf(DeliveryEstimate)),
  ),
  /** A guest's guid goes in as `cartId`. */
  sameDayDeliveryCost: endpoint(
    'GET',
    `${carts}/{cartId}/region/{addressCode}/sameDayDeliveryCost`,
    names.sameDayDeliveryCost,
    holding<{ sameDayDeliveryCost: JsonRecord }>(),
  ),
  changeDeliveryMode: ofCart(
    withBody(endpoint('POST json', `${cart}/changeDeliveryMode`, names.changeDeliveryMode)),
  ),
  setPickUpPoint: ofCart(endpoint('POST json', `${cart}/setpickuppoint`, names.setPickUpPoint, unread)),

  getBillingDetails: ofCart(
    withBody(endpoint('POST json', `${cartV3}/billingDetails`, names.getBillingDetails, asBilling)),
  ),
  addClickCollect: ofCart(
    endpoint('POST json', `${cartV3}/addClickCollect`, names.addClickCollect, asBilling),
  ),
  changePayMode: ofCart(
    withBody(endpoint('POST json', `${cart}/changePayMode`, names.changePayMode, modelOf(ChangePayMode))),
  ),
  /** By the code, also for a guest. */
  selectWallet: endpoint('POST form', `${carts}/{cartId}/selectWallet`, names.selectWallet, asCart),
  cardPromotionMessage: ofCart(
    endpoint(
      'GET',
      `${cart}/cardpromotion/messages`,
      names.cardPromotionMessage,
      listOf(CardPromo, 'promoMessages'),
    ),
  ),
  cardBinPromotion: ofCart(
    withBody(
      endpoint(
        'POST json',
        `${cart}/cardPromotions`,
        names.cardBinPromotion,
        readable<{ cart: JsonRecord; installmentData: JsonRecord }>(ChangePayMode),
      ),
    ),
  ),
  postBillingSavedCard: ofCart(
    paramsAsBody(
      endpoint('POST form', `${cart}/postBillingSavedCard`, names.postBillingSavedCard, asBilling),
    ),
  ),
};
