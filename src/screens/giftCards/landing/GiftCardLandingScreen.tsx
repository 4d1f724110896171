import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { TitledPage } from '#/components/page/TitledPage';
import { GALabel } from '#/events/GALabel';
import { screenNames } from '#/events/screenNames';
import { GiftCardActions } from '#/features/giftCard/GiftCardActions';
import { GiftCardSelector } from '#/features/giftCard/GiftCardSelector';
import type { GiftCardState } from '#/features/giftCard/GiftCardState';
import { useModel } from '#/features/modelSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { useStepEvents } from '../useStepEvents';
import { GiftCardLandingView } from './GiftCardLandingView';

/** The page of an e-gift card. Loading it begins a new purchase. */
export function GiftCardLandingScreen({ navigation, route }: ScreenProps<ParamsOf<'GiftCardLandingScreen'>>) {
  const { code: productCode = '' } = route.params;
  const { t } = useTranslation('giftCard');
  const dispatch = useDispatch();
  const store = useStore<{ giftCard: GiftCardState }>();
  const product = useModel(GiftCardSelector.giftCardProduct);
  const isLoading = useSelector(GiftCardSelector.giftCardProductLoading);
  const error = useSelector(GiftCardSelector.giftCardProductError);
  const pressed = useStepEvents(screenNames.giftCardLandingPage);

  const load = useCallback(() => {
    dispatch(GiftCardActions.fetchGiftCardDetails({ productCode }));
  }, [dispatch, productCode]);
  useEffect(load, [load]);
  // A link that was opened meanwhile has emptied the slice, and would leave this page blank.
  useOnFocus(() => {
    const state = store.getState();
    if (!GiftCardSelector.giftCardProduct(state) && !GiftCardSelector.giftCardProductLoading(state)) load();
  });

  function buy(): void {
    pressed(GALabel.buyEGiftCardNow);
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.addGiftCardScreen), {
      isAddingFirstGiftCard: true,
      productCode,
    });
  }

  return (
    <TitledPage title={t('giftCardTitle')}>
      <HardwareBackHandler navigation={navigation} onBack={navigation.goBack} />
      <ContentStateView
        error={error}
        onErrorPress={load}
        loading={isLoading}
        renderComponent={product && <GiftCardLandingView product={product} onBuyPress={buy} />}
      />
    </TitledPage>
  );
}
