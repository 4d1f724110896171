import type { SearchProduct } from '#/features/search/models/SearchProduct';
import type { DropdownOption } from '#/models/DropdownOption';
import { totalOf } from '#/utils/totalOf';

const maxThreshold = 10;

/** One card of the set. The selection and the totals are read off the cards, so they cannot differ from them. */
export interface Piece {
  readonly product: SearchProduct;
  /** How many of it the set holds. */
  readonly setQuantity: number;
  readonly colourCode: string;
  readonly sizeCode?: string;
  /** Of the chosen colour. */
  readonly sizes: readonly DropdownOption[];
  readonly imageUrl: string;
  /** The prices are those of the chosen colour and size. */
  readonly price?: number;
  readonly wasPrice?: number;
  readonly quantity: number;
  readonly maxQty: number;
  readonly isOutOfStock: boolean;
  /** Its place in the request: what was chosen first goes first. */
  readonly turn: number;
}

/** What the backend has just said of a colour or a size. */
export interface Offer {
  readonly level: number;
  readonly price?: number;
  readonly wasPrice?: number;
  readonly imageUrl?: string;
  readonly sizes: readonly DropdownOption[];
}

export type PieceChange =
  | { readonly type: 'added'; readonly offer: Offer }
  | { readonly type: 'colourChosen' | 'sizeChosen'; readonly code: string; readonly offer: Offer }
  | { readonly type: 'stepped'; readonly by: 1 | -1 }
  | { readonly type: 'removed' };

const codeOf = ({ sizeCode, colourCode }: Piece) => sizeCode ?? colourCode;
const isChosen = ({ quantity, isOutOfStock }: Piece) => quantity > 0 && !isOutOfStock;
const stockOf = ({ level }: Offer) => ({ isOutOfStock: level <= 0, maxQty: Math.min(level, maxThreshold) });
const priceOf = ({ price, wasPrice }: Offer) => ({ price, wasPrice });
const removed = { quantity: 0 };

function changed(piece: Piece, change: PieceChange, isAuto: boolean): Piece {
  switch (change.type) {
    case 'removed':
      return { ...piece, ...removed };
    case 'stepped': {
      const isAtLimit = change.by > 0 ? piece.quantity >= piece.maxQty : piece.quantity <= 1;
      return isAtLimit ? piece : { ...piece, quantity: piece.quantity + change.by };
    }
    case 'added': {
      const { level, imageUrl = piece.imageUrl } = change.offer;
      // The answer is the colour's; a chosen size may have less.
      const stock = stockOf({
        ...change.offer,
        level: piece.sizeCode ? Math.min(level, piece.maxQty) : level,
      });
      if (stock.isOutOfStock) return { ...piece, ...stock, imageUrl };
      return {
        ...piece,
        ...stock,
        imageUrl,
        quantity: Math.min(piece.quantity + 1, stock.maxQty),
      };
    }
    case 'sizeChosen': {
      const stock = stockOf(change.offer);
      // What is chosen from the start waits for its first size. A change of size takes it out.
      const quantity = piece.sizeCode ? 0 : Math.min(piece.quantity, stock.maxQty);
      return {
        ...piece,
        ...(!isAuto && { quantity }),
        ...stock,
        ...priceOf(change.offer),
        sizeCode: change.code,
      };
    }
    case 'colourChosen': {
      const { sizes, imageUrl = piece.imageUrl } = change.offer;
      const kept = isAuto && piece.setQuantity > 0 ? piece : { ...piece, ...removed };
      // A size's code names its colour too, so the sizes come anew.
      return {
        ...kept,
        ...stockOf(change.offer),
        ...priceOf(change.offer),
        colourCode: change.code,
        sizeCode: undefined,
        sizes,
        imageUrl,
      };
    }
  }
}

/** `isAuto`: the shop fills in the set's quantities, and they last through a change of colour or size. */
export const SetRules = {
  /** What the brand delivers itself, and has enough of, is chosen from the start. */
  open(product: SearchProduct, setQuantity: number, warehouse: string | undefined, isAuto: boolean): Piece {
    const stock = product.getWarehouseStock(warehouse) ?? Infinity;
    const isShort = setQuantity > stock;
    return {
      product,
      setQuantity,
      colourCode: product.id,
      sizes: product.size.map((size) => size.toDropdownOption),
      imageUrl: product.imageSquare,
      price: product.price,
      wasPrice: product.wasPrice,
      // A card that is short waits with its quantity for another colour.
      quantity: (isShort ? isAuto : product.isConceptDelivery) ? setQuantity : 0,
      maxQty: Math.min(stock, maxThreshold),
      isOutOfStock: !product.inStock || (isAuto && isShort),
      turn: 0,
    };
  },

  change(pieces: readonly Piece[], id: string, change: PieceChange, isAuto: boolean): Piece[] {
    const nextTurn = Math.max(...pieces.map(({ turn }) => turn)) + 1;
    return pieces.map((piece) => {
      if (piece.product.id !== id) return piece;
      const next = changed(piece, change, isAuto);
      return isChosen(piece) && codeOf(piece) === codeOf(next) ? next : { ...next, turn: nextTurn };
    });
  },

  lacksSize: ({ sizes, sizeCode }: Piece): boolean => sizes.length > 0 && !sizeCode,
  /** Nothing of the set can be bought before it has its size. */
  awaitsSize: (piece: Piece): boolean => isChosen(piece) && SetRules.lacksSize(piece),
  isHidden: ({ product }: Piece): boolean => product.inStock === 0 && product.siblings.length === 0,

  selection(pieces: readonly Piece[]) {
    const chosen = pieces.filter(isChosen).sort((a, b) => a.turn - b.turn);
    return {
      lines: chosen.map((piece) => ({ productCode: codeOf(piece), quantity: piece.quantity })),
      lacksSize: pieces.some((piece): boolean => SetRules.awaitsSize(piece)),
      productsCount: chosen.reduce((count, { quantity }) => count + quantity, 0),
      totalPrice: totalOf(chosen),
      totalWasPrice: totalOf(chosen.map((piece) => ({ ...piece, price: piece.wasPrice ?? piece.price }))),
    };
  },
};
