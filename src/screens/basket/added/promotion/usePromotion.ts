import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useExperiments } from '#/components/recommendations/useExperiments';
import { ConfigHelper } from '#/config/ConfigHelper';
import { PromotionTrackingType } from '#/events/PromotionTrackingType';
import { CartSelector } from '#/features/cart/CartSelector';
import type { ProductPromotionData } from '#/features/cart/models/ProductPromotionData';
import { useModel } from '#/features/modelSelector';
import { PreCheckoutActions } from '#/features/preCheckout/PreCheckoutActions';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { Pages } from '#/features/recommendations/Pages';
import { SearchUtils } from '#/features/search/SearchUtils';
import type { PreCheckoutParams } from '../PreCheckoutParams';
import { PreCheckoutUtils } from './PreCheckoutUtils';

const slot = ABTestSlotNode.PROMOTION_EXPOSURE_PREBASKET;

/** A promotion that the added product could still earn, once the experiment allows it and it has products. */
export function usePromotion({ code = '', browsePromotion }: Partial<PreCheckoutParams>) {
  const dispatch = useDispatch();
  const { code: cartId, guid = '' } = useModel(CartSelector.getCart) ?? {};
  const [offers, callback] = useState<ProductPromotionData>();
  useEffect(() => {
    if (cartId === undefined) return;
    dispatch(
      PreCheckoutActions.fetchPreCheckoutPromotionsRequest({ productId: code, cartId, guid, callback }),
    );
  }, [dispatch, code, cartId, guid]);

  const decisions = useExperiments(offers && { pageType: Pages.PRE_BASKET }, [slot]);
  const promotion = decisions[slot]?.isVariant
    ? offers?.potentialPromotions.find(({ promotionType }) => promotionType === 'POTENTIAL_PRODUCT_PROMOTION')
    : undefined;

  const { value: rail } = useLoaded(
    useCallback(async () => {
      if (!promotion) return undefined;
      const found = await PreCheckoutUtils.getPromotionalDataFromAlgolia(promotion.title);
      if (!found?.products.length) return undefined;
      return PreCheckoutUtils.convertPromotionsToRecommendations(promotion, found.products);
    }, [promotion]),
  );
  if (!promotion || !rail) return undefined;

  const url =
    promotion.browseUrl || ConfigHelper.getHtmlDomainName() + SearchUtils.searchPromotionUrl(promotion.title);
  return { rail, browse: () => browsePromotion?.(url, PromotionTrackingType.BROWSE_PROMOTION) };
}
