import { memo } from 'react';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { useModel } from '#/features/modelSelector';
import { ProductSelector } from '#/features/product/ProductSelector';
import { PurchaseFooter } from './purchase/PurchaseFooter';
import { PurchaseSheets } from './purchase/PurchaseSheets';
import { SectionList } from './sections/SectionList';
import { type PageInputs, useProductPage } from './useProductPage';

/** All below the toolbar; nothing until the product is there. */
export const ProductContent = memo(function ProductContent(props: Omit<PageInputs, 'product' | 'variant'>) {
  const product = useModel(ProductSelector.getProductData);
  const variant = useModel(ProductSelector.getSelectedVariant);
  return product && variant && <LoadedProduct {...props} product={product} variant={variant} />;
});

function LoadedProduct(inputs: PageInputs) {
  const page = useProductPage(inputs);
  return (
    <>
      <SectionList page={page} />
      <PurchaseFooter page={page} />
      <PurchaseSheets page={page} />
      <SpinnerOverlay visible={page.isBusy} />
    </>
  );
}
