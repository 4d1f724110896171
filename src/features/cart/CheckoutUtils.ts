import { AnalyticsActions } from '#/events/AnalyticsActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { errorsForBasket } from './errorsForBasket';
import { Cart } from './models/Cart';
import type { CartEntryErrors } from './models/CartEntryErrors';
import type { CartValidation } from './models/CartValidation';
import type { Entries } from './models/Entries';
import { eachLineOnce } from './models/eachLineOnce';
import { undoAnimations } from './undoAnimations';

const voucherExpired = 'torvane.basket.validation.cart.voucher.expired';

/** A basket, or a step of checkout that holds one. */
interface Validated {
  readonly cartValidationResponse?: CartValidation;
  readonly cart?: Cart;
}

export interface ValidationResult<T> {
  readonly response: T;
  /** Whether checkout may go on. */
  readonly status: boolean;
  /** The backend's code for the problem, if there is one. */
  readonly message: string;
}

function trackOutOfStock(productCode: string): void {
  StoreProviderService.getStore()?.dispatch(
    AnalyticsActions.trackProductOutOfStock({ productCode, eventName: 'checkout_add_cart_low_qty' }),
  );
}

function validateEntryForOutOfStock(entries: readonly Entries[], error: CartEntryErrors): readonly Entries[] {
  for (const entry of entries) {
    if (entry.hasEntries) validateEntryForOutOfStock(entry.entries, error);
    else if (entry.entryNumber === error.value.entry.entryNumber && entry.product.stock) {
      entry.product.stock.isOutOfStock = true;
      trackOutOfStock(entry.productCode);
    }
  }
  return entries;
}

/** Marks, in the answer itself, the lines that its errors name. */
function validateOutOfStock<T extends Validated>(answer: T): T {
  const cart = answer instanceof Cart ? answer : answer.cart;
  for (const error of answer.cartValidationResponse?.cartEntryErrors ?? []) {
    if (cart) validateEntryForOutOfStock(cart.entries, error);
    else for (const { productCode } of error.value.productsQuantity.entries) trackOutOfStock(productCode);
  }
  return answer;
}

/** The names of the products that stand in the way. */
function productsAtFault({ cartValidationResponse, cart }: Validated): readonly string[] {
  const lines = cartValidationResponse?.cartEntryErrors.map(({ value }) => value.entry.entryNumber);
  return eachLineOnce(cart?.cartEntries ?? []).flatMap(({ entryNumber, product }) =>
    lines?.includes(entryNumber) && product.name ? product.name : [],
  );
}

/** Resolves where the answer is worth keeping, sold-out lines and all; else rejects with the same kind of result. */
function responseHandler<T extends Validated>(response: T): Promise<ValidationResult<T>> {
  const refuse = (message: string) => Promise.reject({ response, status: false, message });
  const validation = response.cartValidationResponse;
  const message = validation?.cartEntryErrors[0]?.value.statusCode;

  if (message === errorsForBasket.outOfStock)
    return Promise.resolve({
      response: validateOutOfStock(response),
      status: response instanceof Cart,
      message,
    });
  if (message !== undefined) return refuse(message);
  if (validation?.voucherErrorMessageMap.length) return refuse(voucherExpired);
  return Promise.resolve({ response, status: true, message: '' });
}

/** Reads what the backend found on the way to checkout. */
export const CheckoutUtils = {
  responseHandler,
  productsAtFault,
  validateOutOfStock,
  validateEntryForOutOfStock,
  trackOutOfStock,
  ...undoAnimations,
};
