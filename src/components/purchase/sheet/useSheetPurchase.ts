import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import type { WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductSelector } from '#/features/product/ProductSelector';
import { PageTypeEvents } from '#/features/recommendations/PageTypeEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { I18nService } from '#/i18n/I18nService';
import type { Variant } from '#/models/Variant';
import { useSingleRun } from '../../hooks/useSingleRun';
import { addToBasket, type WithCart } from '../addToBasket';
import { ChoiceRules } from '../ChoiceRules';
import { loadSizeGuide } from '../loadSizeGuide';
import { trackConversion } from '../trackConversion';
import { useDeliveryCity } from '../useDeliveryCity';
import { useSalePress } from '../useSalePress';
import { useVariantChoice } from '../useVariantChoice';
import type { LoadedSheetProps } from './SheetProps';

const obstacleTexts = {
  city: 'discovery:selectCityError',
  size: 'discovery:PleaseSelectSize',
  soldOut: 'discovery:outOfStock',
} as const;

/** The sheet's flow, from the loaded product to the basket. */
export function useSheetPurchase({ product, variant, productId, ...props }: LoadedSheetProps) {
  const store = useStore<WithSharedProduct & WithCart>();
  const city = useDeliveryCity(product);
  const choice = useVariantChoice();
  const [refusal, setRefusal] = useState<string>();
  const isStockLoading = useSelector(ProductSelector.getSviLoading);
  // The sheet opens with the first answer, and stays open while another colour's is on its way.
  const [isStockKnown, setStockKnown] = useState(false);
  if (!isStockLoading && !isStockKnown) setStockKnown(true);
  const isReady = isStockKnown && !city.isLoading;
  const isDirect = isReady && ChoiceRules.hasNothingToChoose(product, variant, city.regions.length > 0);
  const obstacle = ChoiceRules.obstacle(variant, city.delivery);

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  function close() {
    isOpen.current = false;
    props.onCloseModal();
  }
  /** For what cannot be said in the sheet. */
  function giveUp(message: string) {
    AlertHelper.error({ message });
    close();
  }
  const refuse = (message: string) => (isDirect || !isOpen.current ? giveUp(message) : setRefusal(message));

  const trackPress = () =>
    store.dispatch(
      AnalyticsActions.trackEvent({
        event: GAActions.addToBasket,
        eventAction: GAActions.addToCartProductListingPage,
        eventLabel: productId,
      }),
    );
  function triggerATCTracking() {
    trackConversion(store, productId, props.queryId);
    if ((props.avgRating?.avgProductRating ?? 0) > 0)
      store.dispatch(RecommendationActions.sendABTestEvent({ eventName: PageTypeEvents.PLP_ATC_Ratings }));
  }

  const adding = useSingleRun(async () => {
    if (!isOpen.current) return;
    if (isDirect || !obstacle) triggerATCTracking();
    if (obstacle) return refuse(I18nService.t(obstacleTexts[obstacle]));
    const outcome = await addToBasket(store, {
      code: ChoiceRules.codeToSend(variant),
      quantity: 1,
      product: variant,
      regionCode: city.regionCode,
      threshold: product.threshold,
      ...(isDirect
        ? { source: 'AddToBasketModalPLP' }
        : { getCartFields: props.isBuyAgain ? 'FULL' : 'BASIC' }),
    });
    if (outcome.refusal) return refuse(outcome.refusal);
    close();
    props.onShowToast();
  });
  function add() {
    trackPress();
    adding.run();
  }

  // Without its list of cities, a product only seems to leave nothing to choose.
  const addDirectly = useEffectEvent(() => (city.error ? giveUp(city.error) : add()));
  useEffect(() => {
    if (isDirect) addDirectly();
  }, [isDirect]);

  const codesOnShow = () => ProductSelector.getCodesOnShow(store.getState());
  const guide = useSingleRun(async () => {
    const { html, failure } = await loadSizeGuide(store, product.sizeGuideCode);
    if (!isOpen.current) return;
    if (failure) giveUp(failure);
    else if (html !== undefined) props.onSizeGuide(html, codesOnShow());
  });

  /** A new choice takes the last refusal away. */
  const anew =
    <Chosen>(choose: (chosen: Chosen) => unknown) =>
    (chosen: Chosen) => {
      setRefusal(undefined);
      choose(chosen);
    };

  return {
    /** There is something to choose, and all that it takes has come. */
    isAsking: isReady && !isDirect,
    isBusy: isStockLoading || choice.isBusy || adding.isBusy || guide.isBusy,
    errorMessage: refusal ?? city.error,
    city: { ...city, choose: anew(city.choose) },
    chooseColour: anew<Variant>(choice.chooseColour),
    chooseSize: anew<Variant>(choice.chooseSize),
    openSizeGuide: () => void guide.run(),
    openGroupedSizes: () => props.onGSCDropDownPress?.(variant, codesOnShow()),
    add: useSalePress(choice.isBusy, add),
  };
}

export type SheetPurchase = ReturnType<typeof useSheetPurchase>;
