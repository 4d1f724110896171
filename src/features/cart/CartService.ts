import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { HybrisUtils } from '#/api/HybrisUtils';
import { ConfigHelper } from '#/config/ConfigHelper';
import { Price } from '#/models/Price';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { withDeadline } from '#/utils/withDeadline';
import { addOnce } from './addOnce';
import { CartFailures } from './CartFailures';
import { CartRepository } from './CartRepository';
import type { CartIds, FieldsLevel } from './CartRequests';
import { cartCall } from './cartCall';
import { deliveryTurns } from './deliveryTurns';
import { longestHold } from './longestHold';
import { Cart } from './models/Cart';
import type { CartValidation } from './models/CartValidation';

export const statusCodes = { success: 'SUCCESS', sddError: 'SDD Not Supported' } as const;

interface OfEntry extends CartIds {
  readonly entryNumber: number;
}
interface ReferenceProducts extends CartIds {
  readonly requestData: { readonly sourceProduct: string; readonly addToCartProductList: readonly string[] };
}

/** An error of the whole basket comes before that of a line. */
const firstProblem = (validation?: CartValidation): string | undefined =>
  validation?.globalErrors[0]?.statusCode ?? validation?.cartEntryErrors[0]?.value.statusCode;

/** Calls about the basket that several workflows and screens share. */
export const CartService = {
  /** The basket as the backend holds it now; the store is not told. */
  async getCart(ids: CartIds, fields: FieldsLevel = 'FULL'): Promise<Cart> {
    const cart = await CartRepository.getCart(await cartCall(ids, { fields }));
    if (!cart.code && !cart.guid) throw CartFailures.unusable();
    return cart;
  },

  /** Only a record that is a basket may be stored as one. After any other answer the basket is fetched. */
  async cartRecord(answer: JsonRecord | undefined, ids: CartIds): Promise<JsonRecord> {
    if (!answer?.code && !answer?.guid) return ObjectMapper.serialize(await CartService.getCart(ids));
    // A record that cannot be read fails here, and not in every screen that shows it.
    ObjectMapper.deserialize(Cart, answer);
    return answer;
  },

  /** Entry numbers do not last: screens change lines through `BasketLines`. */
  deleteProductFromCart: async ({ entryNumber, ...ids }: OfEntry) =>
    CartRepository.deleteProductFromCart(await cartCall(ids, { fields: 'BASIC' }, { entryNumber })),

  async updateProductQuantity({ entryNumber, qty, ...ids }: OfEntry & { readonly qty: number }) {
    const { pathParams, params } = await cartCall(ids, { fields: 'BASIC', qty }, { entryNumber });
    return CartRepository.updateProductQty({ pathParams, data: params });
  },

  addAllReferenceProducts({ requestData, ...ids }: ReferenceProducts) {
    const goods = requestData.addToCartProductList.map((productCode) => ({ productCode, quantity: 1 }));
    return addOnce(ids, goods, async () =>
      CartRepository.addAllReferenceProducts({
        ...(await cartCall(ids, { fields: 'FULL' })),
        data: requestData,
      }),
    );
  },

  async selectWallet({
    cartId,
    walletSelected,
  }: {
    readonly cartId: string;
    readonly walletSelected: boolean;
  }) {
    const { pathParams, params } = await cartCall({ cartId }, { walletSelected });
    return CartRepository.selectWallet({ pathParams, data: params });
  },

  /** For a guest `cartId` is the guid. Fails where same-day delivery is not offered, or its price is long in coming. */
  async sameDayDeliveryCost(addressCode: string, cartId: string): Promise<Price> {
    const params = { country: ConfigHelper.getCountryCode().toUpperCase(), fields: 'FULL' };
    const answer = await CartRepository.sameDayDeliveryCost({
      ...(await cartCall({ cartId }, params, { addressCode })),
      timeout: longestHold,
    });
    if (!answer.sameDayDeliveryCost) throw new Error(statusCodes.sddError);
    return ObjectMapper.deserialize(Price, answer.sameDayDeliveryCost);
  },

  /** Whether the backend took the change, however late; never fails. */
  async changeDeliveryMode(change?: CartIds & { readonly isClickCollect: boolean }): Promise<boolean> {
    if (!change) return false;
    const send = async () => {
      const access_token = await HybrisAuthenticationService.getAccessToken();
      const params = { fields: 'DEFAULT', access_token, isClickCollect: change.isClickCollect };
      return !!(await CartRepository.changeDeliveryMode(await cartCall(change, params)));
    };
    try {
      const end = await deliveryTurns.take();
      const answer = send();
      withDeadline(answer, longestHold).then(end, end);
      return await answer;
    } catch {
      return false;
    }
  },

  /** Throws the shopper's text for what the validation found, and under it the products concerned. */
  handleAddClickCollectErrors(validation?: CartValidation, products: readonly string[] = []): void {
    const code = firstProblem(validation);
    if (code) throw new Error([HybrisUtils.apiErrorMessage(code), ...products].join('\n'));
  },

  /** Throws the backend's code for what the validation found. */
  handlePostBillingSavedCardErrors(validation?: CartValidation): void {
    const code = firstProblem(validation);
    if (code) throw new Error(code);
  },
};
