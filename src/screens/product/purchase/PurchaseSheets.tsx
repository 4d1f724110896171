import { useIsInFront } from '#/components/hooks/useIsInFront';
import { SizeSelectorFooter } from '#/components/purchase/pickers/SizeSelectorFooter';
import { SizeGuideBox } from '#/components/purchase/SizeGuideBox';
import { ModalPlace } from '#/platform/views/Modal';
import { sizeGridOf } from '../choice/sizeGridOf';
import type { SectionProps } from '../useProductPage';

/** The size guide, and the size sheet, which steps aside for the guide and comes back after it. */
export function PurchaseSheets({ page }: SectionProps) {
  const { purchase, sizeGuide } = page;
  const isOpen = useIsInFront() && !sizeGuide.isBusy;
  const sheet = sizeGuide.html === undefined ? purchase.sizeSheet : 'sizeGuide';
  return <ModalPlace content={isOpen && sheet}>{isOpen && sheet && <OpenSheet page={page} />}</ModalPlace>;
}

function OpenSheet({ page }: SectionProps) {
  const { product, choice, purchase, sizeGuide } = page;
  if (sizeGuide.html !== undefined) return <SizeGuideBox html={sizeGuide.html} onClose={sizeGuide.close} />;
  return (
    purchase.sizeSheet && (
      <SizeSelectorFooter
        {...sizeGridOf(page)}
        isVisible
        type={purchase.sizeSheet}
        data={product}
        isStockPresent={purchase.isInStock}
        isBusy={choice.isBusy}
        updateSize={choice.chooseSize}
        onAddToBasket={purchase.onPressBasket}
        onBuyNow={purchase.onBuyNowPress}
        onCloseModal={purchase.closeSizeSheet}
        onExtendedSizeClick={purchase.closeSizeSheet}
      />
    )
  );
}
