/*
 * Holds the cards of a set and runs what the shopper does with them. The products are loaded once
 * and opened as pieces by `SetRules`; after that, adding or choosing a colour or size first asks
 * the backend for the stock, while stepping and removing take effect at once. Every such change
 * goes through `apply`, and the selection is worked out again on each render, so it needs no
 * syncing.
 */
import { useEffect, useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { useSalePress } from '#/components/purchase/useSalePress';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { ProductsData } from '#/features/cart/CartRequests';
import { longestHold } from '#/features/cart/longestHold';
import { ProductService } from '#/features/product/ProductService';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { withDeadline } from '#/utils/withDeadline';
import type { SetMember } from './loadSet';
import { loadSet } from './loadSet';
import type { Offer, Piece, PieceChange } from './SetRules';
import { SetRules } from './SetRules';

const askForSize = () =>
  AlertHelper.error({ title: '', message: I18nService.t('discovery:PleaseSelectSize') });

/** Nothing when the backend fails or names no stock: the card then stays as it is. */
async function offerOf(code: string): Promise<Offer | undefined> {
  const details = await ProductService.getVariantDetail(code).catch(() => undefined);
  // A level of 0 with a status is a real answer and marks the card as sold out. Without either,
  // the stock is unknown and must not be read as sold out.
  if (!details || (!details.stock.stockLevelStatus && !details.stock.stockLevel)) return undefined;
  const sizes = details.hasSizeVariants ? details.variants.map((size) => size.toDropdownOption) : [];
  return {
    level: details.stock.stockLevel,
    price: details.price.known,
    wasPrice: details.basePrice.known,
    imageUrl: details.imageUrls[0],
    sizes,
  };
}

export interface SetInputs {
  readonly members: readonly SetMember[];
  /** The page's own product, unless it is only sold in pieces. */
  readonly ownCode?: string;
  /**
   * Read when the cards are opened; a later value does not reopen them.
   */
  readonly selectedWarehouse?: string;
  /** Shows and hides the page's spinner. */
  readonly onBusy: (isBusy: boolean) => void;
  readonly onAddAll: (lines: ProductsData['addToCartProductData']) => void;
}

/** The cards of a set and what the shopper does with them. The set is read once. */
export function useSet({ members, ownCode, selectedWarehouse, onBusy, onAddAll }: SetInputs) {
  const isAuto = ConfigHelper.isQuantityAutoConfig();
  const navigation = useAppNavigation();
  const [pieces, setPieces] = useState<readonly Piece[]>();
  // Works on the latest pieces and finds the card by its product id. The `piece` passed in may be
  // older, as an answer can arrive after other cards have changed.
  const apply = ({ product }: Piece, change: PieceChange) =>
    setPieces((all = []) => SetRules.change(all, product.id, change, isAuto));

  // `isAsked` is false for the check that the hook starts by itself: a failure then shows no
  // alert. For the shopper's own press it does, unless the page has lost focus.
  const check = useSingleRun(
    async (piece: Piece, code: string, type: 'added' | 'colourChosen' | 'sizeChosen', isAsked = true) => {
      const answer = offerOf(code);
      // Nobody waits long for what nobody has asked for.
      const offer = await (isAsked ? answer : withDeadline(answer, longestHold).catch(() => undefined));
      if (offer) apply(piece, { type, code, offer });
      else if (isAsked && navigation.isFocused()) AlertHelper.error({});
      return !!offer;
    },
  );
  // The cleanup hides the spinner when the check ends and also when the list is unmounted in the
  // middle of one.
  useEffect(() => {
    if (!check.isBusy) return;
    onBusy(true);
    return () => onBusy(false);
  }, [check.isBusy, onBusy]);

  // The outer function is the state's initialiser and the inner one is the stored loader. It keeps
  // its identity and the first `members`, so a new array from the parent starts no second search.
  const [load] = useState(() => () => loadSet(members, ownCode));
  const products = useLoaded(load).value;
  const open = useStableCallback((found: readonly SearchProduct[]) => {
    // The page's own product may not be among the members; its set quantity is then 0.
    const quantityOf = (id: string) => members.find(({ code }) => code === id)?.quantity ?? 0;
    const opened = found.map((product) =>
      SetRules.open(product, quantityOf(product.id), selectedWarehouse, isAuto),
    );
    setPieces(opened);
    const own = opened.find(({ product }) => product.id === ownCode);
    // Adds the page's own product unasked, but only if it has no sizes, as nobody has chosen one
    // yet. The pieces are set before this, since `apply` can change only cards that are already
    // there.
    if (own?.product.inStock && own.sizes.length === 0) check.run(own, own.colourCode, 'added', false);
  });
  useEffect(() => products && open(products), [products, open]);

  const selection = SetRules.selection(pieces ?? []);
  return {
    pieces,
    selection,
    addAll: useSalePress(check.isBusy, () =>
      selection.lacksSize ? askForSize() : onAddAll(selection.lines),
    ),
    controlsOf: (piece: Piece) => ({
      // Tests `lacksSize` and not `awaitsSize`, because the piece is usually not chosen yet. The
      // request names the colour even when a size is chosen; `SetRules` then keeps the size's
      // lower limit, so 3 of the colour and 1 of the size allow 1.
      add: () =>
        SetRules.lacksSize(piece) ? askForSize() : void check.run(piece, piece.colourCode, 'added'),
      step: (by: 1 | -1) => apply(piece, { type: 'stepped', by }),
      remove: () => apply(piece, { type: 'removed' }),
      // Picking the current colour again does nothing; running it would clear the chosen size.
      chooseColour: (code: string) =>
        code === piece.colourCode || (code !== '' && check.run(piece, code, 'colourChosen')),
      // The same guard matters here, as a second size choice sets the quantity to 0 unless
      // quantities are filled in automatically.
      chooseSize: (code: string) =>
        code === piece.sizeCode || (code !== '' && check.run(piece, code, 'sizeChosen')),
    }),
  };
}

export type PieceControls = ReturnType<ReturnType<typeof useSet>['controlsOf']>;
