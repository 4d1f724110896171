import { useCallback, useEffect, useState } from 'react';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useExperiments } from '#/components/recommendations/useExperiments';
import { ConfigHelper } from '#/config/ConfigHelper';
import { PromotionTrackingType } from '#/events/PromotionTrackingType';
import { CartSelector } from '#/features/cart/CartSelector';
import type { ProductPromotionData } from '#/features/cart/models/ProductPromotionData';
import { PreCheckoutActions } from '#/features/preCheckout/PreCheckoutActions';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { Pages } from '#/features/recommendations/Pages';
import { SearchUtils } from '#/features/search/SearchUtils';
import type { PreCheckoutParams } from '../PreCheckoutParams';
import { usePreCheckoutStore } from '../usePreCheckoutStore';
import { PreCheckoutUtils } from './PreCheckoutUtils';

const slot = ABTestSlotNode.PROMOTION_EXPOSURE_PREBASKET;

/** A promotion that the added product could still earn, once the experiment allows it and it has products. */
export function usePromotion({ code = '', browsePromotion }: Partial<PreCheckoutParams>) {
  const store = usePreCheckoutStore();
  const [offers, callback] = useState<ProductPromotionData>();
  // Once, about the basket that has just taken the product. Followed, each of its changes would draw the whole page.
  useEffect(() => {
    const { cartId, guid } = CartSelector.getCartIds(store.getState());
    if (!cartId) return;
    store.dispatch(
      PreCheckoutActions.fetchPreCheckoutPromotionsRequest({ productId: code, cartId, guid, callback }),
    );
  }, [store, code]);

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
