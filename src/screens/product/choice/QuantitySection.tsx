/*
 * Feeds the quantity selector from the page's choice, product and variant. The city's delivery
 * fields are spread in first, so a prop named after them wins if both carry it.
 */
import { QuantitySelector } from '#/components/purchase/pickers/QuantitySelector';
import { ConfigHelper } from '#/config/ConfigHelper';
import { Spaced } from '../parts/Spaced';
import type { SectionProps } from '../useProductPage';

/** The simplified page sells one at a time, unless an experiment says otherwise. */
export function QuantitySection({ page }: SectionProps) {
  const { product, variant, choice, city } = page;
  // A full page never gets as far as the experiment; a simplified one draws the selector only with
  // it on.
  if (!variant.purchasable || (page.isSimplified && !page.experiments.uspOverviewCustomizedPDP)) return null;
  return (
    <Spaced>
      <QuantitySelector
        {...city.delivery}
        concept={ConfigHelper.getConceptName()}
        quantity={choice.quantity}
        updateQuantity={choice.updateQuantity}
        threshold={product.threshold}
        stock={variant.currentStock}
        hasSizeVariants={variant.hasSizeVariants}
        isSizeSelected={!!variant.selectedSize}
      />
    </Spaced>
  );
}
