import { ClickAndCollectCustomerData } from '#/features/shipping/models/ClickAndCollectCustomerData';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { pageOf } from '../record/ShippingRecord';
import type { Checkout } from '../record/useShippingRecord';
import { type CollectionPlace, isBrandStore } from './CollectionPlace';
import { collectionPanelOf, type Mode, shippingTypeOf } from './modeRules';
import type { ModeFlow } from './useMode';

/** The ways to the screens on which a store or a pickup point is chosen, and what the panels of collection show. */
export function useCollection(
  { record, isFromBasket }: Checkout,
  mode: ModeFlow,
  pickupPoint?: CollectionPlace,
) {
  const navigation = useAppNavigation();
  const page = record && pageOf(record);
  const numberedStores = record?.clickCollectData?.posListWithIndexNumber ?? [];

  const openPickUpPoints = (shouldShowPlaceSearchScreen: boolean) =>
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.fodelStoresListScreen), {
      shouldShowPlaceSearchScreen,
      shippingDetails: page,
      isFromBasket,
      clickCollectStores: mode.stores,
      onClickCollectStoreCallback: (point?: CollectionPlace) => point && mode.choosePlace(point),
      screenType: shippingTypeOf(mode.layout, mode.mode),
    });

  function changePlace(): void {
    if (mode.offer.hasPickUpPoints) openPickUpPoints(false);
    else
      navigation.navigate(routeInStack(navigation.stackId, RouteNames.storeMapSearch), {
        selectedStore: mode.place && isBrandStore(mode.place) ? mode.place : undefined,
        data: numberedStores,
        onClickCollectStoreCallback(code: string): void {
          const store = mode.stores.find(({ rmsStoreCode }) => rmsStoreCode === code);
          if (store) mode.choosePlace(store);
        },
      });
  }

  return {
    panelUnder: (tab: Mode) => collectionPanelOf(mode.layout, tab, mode.offer, pickupPoint),
    pickupPoint,
    numberedStores,
    userDetails: page?.clickCollectCustomerData ?? new ClickAndCollectCustomerData(),
    isFodelCODAvailable: !!page?.isFodelCODAvailable,
    needsAssembly: mode.offer.hasStores && !!record?.isHaveVprt,
    showPointsNearby: () => openPickUpPoints(false),
    searchPoints: () => openPickUpPoints(true),
    changePlace,
    /** Called by the radio button that Android shows for collection. */
    choose(): void {
      mode.choose('store');
      if (!mode.place) changePlace();
    },
  };
}
