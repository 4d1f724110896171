import { findProduct } from '../catalogue/findProduct';
import { stockBook } from '../catalogue/stockBook';
import type { SandboxState } from '../state';
import { billOf } from './billOf';
import type { Cart } from './Cart';

/** What stands between a cart and its checkout: the answers' `cartValidationResponse`. */
export function validationOf(cart: Cart, state: SandboxState) {
  const cartEntryErrors = cart.lines.flatMap(({ code, quantity }, entryNumber) => {
    const level = state.part(stockBook).levelOf(findProduct(cart.country, code));
    if (quantity <= level) return [];
    const value = {
      statusCode: level === 0 ? 'product.outofstock.error.msg' : 'product.lowstock.error.msg',
      entry: { entryNumber, quantity, updateable: true },
      productsQuantity: { entries: [{ productCode: code, quantity }] },
      quantity,
      quantityAdded: level,
    };
    return [{ key: entryNumber, value }];
  });
  return {
    cartEntryErrors,
    globalErrors:
      (cart.eGiftCards ?? cart.lines).length > 0 ? [] : [{ statusCode: 'cart.entries.missing', params: [] }],
    voucherErrorMessageMap: billOf(cart, state)
      .vouchers.filter(({ isValid }) => !isValid)
      .map(({ code }) => ({ key: code, value: 'cart.voucher.expired' })),
  };
}
