import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ModalNavToolbar } from '#/components/molecules/ModalNavToolbar';
import { FormPage } from '#/components/page/FormPage';
import { RateProductCard } from '#/components/reviews/RateProductCard';
import { HomeActions } from '#/features/home/HomeActions';
import { ReviewProduct } from '#/features/home/models/ProductsToReview';
import { useModel } from '#/features/modelSelector';
import { ProductActions } from '#/features/product/ProductActions';
import { ProductSelector } from '#/features/product/ProductSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { orderEvents } from '../orderEvents';
import { ProductReviewForm } from './ProductReviewForm';
import { useReviewForm } from './useReviewForm';

export interface AddNewReviewParams {
  /** From the rating sheet; without it, the product of the page beneath is reviewed. */
  readonly productToReview?: ReviewProduct;
  readonly showBottomSheet?: () => void;
}

export function AddNewReviewScreen({ navigation, route: { params } }: ScreenProps<AddNewReviewParams>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { productToReview, showBottomSheet } = params;
  const onPage = useModel(ProductSelector.getProductData);
  // Kept, so that the stars outlast a sign-in half-way.
  const [product] = useState(
    () =>
      productToReview ??
      (onPage &&
        new ReviewProduct({
          productCode: onPage.productCode,
          name: onPage.name,
          imageUrl: onPage.imageUrl,
          rating: onPage.rating,
        })),
  );

  function keepOnPage(rating: number): void {
    if (productToReview || !onPage) return;
    dispatch(ProductActions.updateProduct(Object.assign(ObjectMapper.copy(onPage), { rating })));
  }
  // However the screen is left: the sheet has stars for other products, too.
  const closed = useEffectEvent(() => showBottomSheet?.());
  useEffect(() => () => closed(), []);
  const form = useReviewForm(product, () => {
    if (productToReview) dispatch(HomeActions.updateProductReviews(productToReview.productCode));
    dispatch(orderEvents.reviewSaved());
    navigation.goBack();
  });

  return (
    <FormPage
      header={<ModalNavToolbar title={t('screenTitle:addANewReview')} onClosePress={navigation.goBack} />}
      isChanging={form.isSubmitting}
    >
      {product && (
        <>
          <RateProductCard product={product} navigation={navigation} onRated={keepOnPage} />
          <ProductReviewForm form={form} />
        </>
      )}
    </FormPage>
  );
}
