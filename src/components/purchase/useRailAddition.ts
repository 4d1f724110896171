import { useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import { useSingleRun } from '../hooks/useSingleRun';
import { addToBasket, type WithCart } from './addToBasket';
import { tellAdded } from './tellAdded';

type State = WithCart & Parameters<typeof RecommendationSelector.getRecommendationSelection>[0];

/** Adds what a rail has just loaded to the basket; what is not bought at once goes to `openSheet` first. */
export function useRailAddition(source: string, openSheet: (productId: string) => void) {
  const store = useStore<State>();
  return useSingleRun(async () => {
    const item = RecommendationSelector.getRecommendationSelection(store.getState());
    const product = RecommendationSelector.getRecommendationSelectionProduct(store.getState());
    if (!item || !product) return AlertHelper.error({ message: I18nService.t('common:genericError') });
    const needsCity = ConfigHelper.isKsa() && product.conceptDelivery;
    if (item.hasSizeVariants || product.hasMoreColorVariants || needsCity || !product.purchasable)
      return openSheet(product.code);
    const { code, threshold } = product;
    const { refusal } = await addToBasket(store, {
      code,
      threshold,
      source,
      quantity: 1,
      product: item,
      getCartFields: 'FULL',
    });
    if (refusal) AlertHelper.error({ message: refusal });
    else tellAdded();
  });
}
