/*
 * Draws the colours when they are worth showing, then the size grid, then the link to other sizes.
 * Presses go to the page's `choice`, and the new selection comes back through `page` on a later
 * render. The section keeps no selection of its own.
 */
import { ChoiceRules } from '#/components/purchase/ChoiceRules';
import { ColorVariants } from '#/components/purchase/pickers/ColorVariants';
import { ExtendedSizeLink } from '#/components/purchase/pickers/ExtendedSizeLink';
import { SizeVariantSelector } from '#/components/purchase/pickers/SizeVariantSelector';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GAActions } from '#/events/GAActions';
import { GALabel } from '#/events/GALabel';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Spaced, spaced } from '../parts/Spaced';
import { useImpression } from '../tracking/useImpression';
import type { SectionProps } from '../useProductPage';
import { sizeGridOf } from './sizeGridOf';

/** Colours, sizes, and the way to the same product in other sizes. */
export function VariantsSection({ page }: SectionProps) {
  const { product, choice, isSimplified, experiments } = page;
  // An empty list hides the row everywhere. A single colour passes on Android's full page, where 1
  // > 0, and fails elsewhere, where 1 > 1 does not hold.
  const colours = ChoiceRules.coloursOf(product);
  // Only Android's full page shows a colour that leaves no choice.
  const hasColours = colours.length > (PlatformUtils.isAndroid() && !isSimplified ? 0 : 1);
  // A hook can't be called conditionally, so the condition travels in the argument: without a size
  // guide code it is `false` instead of a label.
  useImpression(!!product.sizeGuideCode && GALabel.sizeGuide);
  useImpression(!hasColours && GAActions.colorSelected);
  return (
    <>
      {hasColours && (
        <Spaced>
          <ColorVariants
            colorVariants={colours}
            selectedColor={product.selectedColor}
            onVariantPress={choice.chooseColour}
          />
        </Spaced>
      )}
      <SizeVariantSelector
        {...sizeGridOf(page)}
        containerStyle={spaced}
        onUpdateSize={choice.chooseSize}
        isQuantitySelectorVisible={ConfigHelper.isConceptKarvel() || experiments.uspOverviewCustomizedPDP}
        isNonSellableHideStock={product.purchasable}
      />
      <ExtendedSizeLink data={product} navigationType="replace" style={spaced} />
    </>
  );
}
