import { findProduct } from '../catalogue/findProduct';
import { isPurchasable } from '../catalogue/specialProducts';
import type { StockBook } from '../catalogue/stockBook';
import { invalid, Refusal } from '../refusal';
import type { Cart, Line } from './Cart';

/** The most pieces that one line may hold. */
export const threshold = 10;

const refused = (message: string) => new Refusal(400, 'CommerceCartModificationError', message);

const stockOf = (cart: Cart, code: string, stock: StockBook) =>
  stock.levelOf(findProduct(cart.country, code));

function countIn(given: unknown): number {
  const count = Number(given);
  if (!Number.isInteger(count) || count < 1) throw invalid('qty', 'The quantity must be 1 or more');
  return count;
}

function checkQuantity(cart: Cart, { code, quantity }: Line, stock: StockBook): void {
  if (quantity > threshold) throw refused('cart.threshold.breach');
  if (quantity > stockOf(cart, code, stock))
    throw new Refusal(400, 'InsufficientStockError', 'InsufficientStockError', {
      reason: 'noStock',
      subject: code,
    });
}

const quantityOf = (cart: Cart, code: string) => cart.lines.find((line) => line.code === code)?.quantity ?? 0;

function put(cart: Cart, { code, quantity }: Line): void {
  const line = cart.lines.find((known) => known.code === code);
  if (line) line.quantity = quantity;
  else cart.lines.push({ code, quantity });
}

/** Adds all of them or none. */
export function addLines(
  cart: Cart,
  wanted: readonly { readonly code?: string; readonly quantity: unknown }[],
  stock: StockBook,
): Line[] {
  const draft = structuredClone(cart);
  const added = wanted.map(({ code = '', quantity }) => {
    const { product, variant, sizeCode } = findProduct(cart.country, code);
    if (!isPurchasable(product)) throw refused('Only the pieces of this product are sold');
    if (variant.sizes.length > 0 && !sizeCode) throw refused('Choose a size of this product');
    const bought = sizeCode ?? variant.code;
    const line = { code: bought, quantity: quantityOf(draft, bought) + countIn(quantity) };
    checkQuantity(draft, line, stock);
    put(draft, line);
    return line;
  });
  cart.lines = draft.lines;
  return added;
}

export function lineAt(cart: Cart, entryNumber: unknown): Line {
  const line = cart.lines[Number(entryNumber)];
  if (line) return line;
  throw new Refusal(400, 'CartEntryError', 'Entry not found', {
    reason: 'notFound',
    subject: String(entryNumber),
  });
}

/** Fewer is always allowed, also where the stock no longer covers the rest. */
export function changeQuantity(cart: Cart, line: Line, given: unknown, stock: StockBook): void {
  const quantity = countIn(given);
  if (quantity > line.quantity) checkQuantity(cart, { code: line.code, quantity }, stock);
  line.quantity = quantity;
}

export function removeLines(cart: Cart, entryNumbers: readonly unknown[]): void {
  const gone = entryNumbers.map((entryNumber) => lineAt(cart, entryNumber));
  cart.lines = cart.lines.filter((line) => !gone.includes(line));
}

/** What both hold adds up as far as stock and threshold go; no product is dropped. */
export function mergeLines(cart: Cart, lines: readonly Line[], stock: StockBook): void {
  for (const { code, quantity } of lines) {
    const held = quantityOf(cart, code);
    const most = Math.min(threshold, stockOf(cart, code, stock));
    put(cart, { code, quantity: Math.max(held, quantity, Math.min(held + quantity, most)) });
  }
}
