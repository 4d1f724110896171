/*
 * Keeps the rows of the open bundle, the sheet that is open and the state of the basket button.
 * Choices come in through controlsOf and change a row by BundleRules; a colour first needs its
 * details from the service, a size is applied at once. The basket button hands the rows to
 * onComplete when no size is missing, and otherwise marks the gaps and waits for the next choice.
 */
import { useState } from 'react';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useSalePress } from '#/components/purchase/useSalePress';
import { ProductService } from '#/features/product/ProductService';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import type { Variant } from '#/models/Variant';
import { useAppNavigation } from '#/navigation/AppNavigation';
import type { BundleRow, Destination } from './BundleRules';
import { BundleRules } from './BundleRules';
import type { Bundle } from './bundleOf';
import { showBundleError } from './showBundleError';

/** The choices in the open bundle. They are gone when it closes. */
export function useBundleRows(
  bundle: Bundle,
  to: Destination,
  onComplete: (rows: readonly BundleRow[]) => void,
) {
  const navigation = useAppNavigation();
  // Made once, on the first render; a later change of bundle or destination does not reset the
  // choices.
  const [rows, setRows] = useState(() => bundle.products.map((product) => BundleRules.open(product, to)));
  // One sheet at most for the whole list, by the row's place; undefined means none is open.
  const [sheet, setSheet] = useState<{ readonly of: 'colour' | 'size'; readonly place: number }>();
  const [pressesWithoutSize, setPressesWithoutSize] = useState(0);
  /** From such a press until the next choice. */
  const [awaitsSize, setAwaitsSize] = useState(false);

  // Works on the latest rows, so an answer that comes late does not undo choices made in other
  // rows.
  const update = (place: number, change: (row: BundleRow) => BundleRow) =>
    setRows((all) => all.map((row, at) => (at === place ? change(row) : row)));

  /** Nothing when it fails: the row then stays as it is. */
  const detailsOf = ({ productCode }: SearchProduct) =>
    ProductService.getVariantDetail(productCode).catch(() => {
      if (navigation.isFocused()) showBundleError('common:genericError');
    });

  // Row and details change together once the details are there; until then the old colour stays on
  // show.
  const colourChange = useSingleRun(async (place: number, colour: SearchProduct) => {
    const details = await detailsOf(colour);
    if (!details) return;
    update(place, (row) => BundleRules.withColour(row, colour, details, to));
    setAwaitsSize(false);
  });

  // Details already on the row save the request. They must reach the row for the sheet to appear,
  // as BundleItemRow renders the size picker only with them.
  async function openSizes(place: number, { colour, details: known }: BundleRow) {
    const details = known ?? (await detailsOf(colour));
    if (!details) return;
    // Meanwhile the shopper may have chosen another colour, or opened another sheet.
    update(place, (row) => (row.colour === colour ? { ...row, details } : row));
    setSheet((open) => open ?? { of: 'size', place });
  }

  return {
    rows,
    isBusy: colourChange.isBusy,
    marksMissingSizes: pressesWithoutSize > 0,
    canAdd: !awaitsSize && !rows.some(({ isOutOfStock }) => isOutOfStock),

    controlsOf: (row: BundleRow, place: number) => ({
      openSheet: sheet?.place === place ? sheet.of : undefined,
      openColours: () => setSheet({ of: 'colour', place }),
      openSizes: () => void openSizes(place, row),
      closeSheet: () => setSheet(undefined),
      chooseColour({ code }: Variant) {
        // The swatch carries the productCode as its code; one that matches no colour changes
        // nothing.
        const colour = row.colours.find(({ productCode }) => productCode === code);
        if (colour) colourChange.run(place, colour);
      },
      chooseSize(size: Variant) {
        // Starts from the current row, not the one of the render, which may be out of date.
        update(place, (current) => BundleRules.withSize(current, size, to));
        setAwaitsSize(false);
      },
    }),

    onAddAllToBasket: useSalePress(colourChange.isBusy, () => {
      // Stock is not checked here: canAdd is false while a row is sold out, and that disables the
      // button.
      if (!rows.some(BundleRules.lacksSize)) return onComplete(rows);
      // The first time, the red buttons say enough.
      if (pressesWithoutSize > 0) showBundleError('discovery:PleaseSelectSize');
      // First press with a gap: 0 becomes 1, the fields turn red and the button is disabled. A
      // choice in some row enables it again; if a size is still missing at the second press, the
      // dialog appears and the count becomes 2.
      setPressesWithoutSize(pressesWithoutSize + 1);
      setAwaitsSize(true);
    }),
  };
}

export type RowControls = ReturnType<ReturnType<typeof useBundleRows>['controlsOf']>;
