import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { HomeActions } from '#/features/home/HomeActions';
import { HomeSelector } from '#/features/home/HomeSelector';
import type { ProductsToReview } from '#/features/home/models/ProductsToReview';
import { I18nService } from '#/i18n/I18nService';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { ReviewUtils } from './ReviewUtils';

/** The rating sheet opens by itself once for each newer order; after that a banner leads back to it. */
export function useReviewPrompt() {
  const dispatch = useDispatch();
  const products = useSelector(HomeSelector.productsToBeReviewed);
  const isLoaded = useSelector(HomeSelector.reviewsDataReceived);
  const isBannerHidden = useSelector(HomeSelector.isReviewBannerHidden);
  const wasSheetShown = useSelector(HomeSelector.isReviewModalShown) !== null;
  const [isOpen, setOpen] = useState(false);
  // A pull closes the sheet with every scroll event on its way.
  const isSaved = useRef(false);

  const open = () => {
    isSaved.current = false;
    setOpen(true);
  };
  const load = useEffectEvent((isStillShown: () => boolean) => {
    if (isLoaded || !ConfigHelper.isRatingAndReviewOverlayEnabled()) return;
    const callback = async ({ orderCreationDate }: ProductsToReview) => {
      const shownFor = await ReviewUtils.isReviewModalShown();
      const isDue = shownFor === null || shownFor < (orderCreationDate ?? shownFor);
      if (!isDue || !isStillShown()) return;
      open();
      dispatch(HomeActions.updateReviewModalVisibility(true));
      await LocalStorage.set(LocalStorageKeys.REVIEW_MODAL_SHOWN, orderCreationDate ?? null);
    };
    dispatch(HomeActions.fetchProductsToReview({ callback }));
  });
  useEffect(() => {
    let isShown = true;
    load(() => isShown);
    return () => {
      isShown = false;
    };
  }, []);

  const saveAndClose = (callback?: () => void) => {
    setOpen(false);
    const productToReview = products
      .filter(({ rating }) => rating > 0)
      .map(({ productCode, rating }) => ({
        productCode,
        review: { rating: String(rating), headline: '', comment: '' },
      }));
    if (isSaved.current || productToReview.length === 0) return;
    isSaved.current = true;
    dispatch(HomeActions.saveProductReviews({ productToReview, callback }));
  };

  const hasProducts = products.length > 0;
  return {
    products,
    isSheetOpen: isOpen && hasProducts,
    isBannerShown: hasProducts && wasSheetShown && !isBannerHidden,
    open,
    close: () => setOpen(false),
    leave: () => saveAndClose(),
    submit: () =>
      saveAndClose(() =>
        AlertHelper.success({ message: I18nService.t('discovery:yourRatingSubmittedSuccessfully') }),
      ),
    hideBanner: () => dispatch(HomeActions.updateReviewBannerVisibility(true)),
  };
}
