import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { regionAt } from '#/components/map/geometry';
import { StoreMap } from '#/components/map/StoreMap';
import { GestureHandler } from '#/components/organisms/GestureHandler';
import { ClosablePage } from '#/components/page/ClosablePage';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { isBrandStore } from '../mode/CollectionPlace';
import { tellFailure } from '../tellFailure';
import type { FodelStoreDetailsParams } from './PickUpParams';
import { PlaceDetails } from './PlaceDetails';
import { pickUpPointOf } from './pickUpRules';
import { placePictures } from './placePictures';

const { height, boxScale } = theme.viewport;
/** High enough for the button, on a low screen and with large letters too. */
const lowSheet = Math.max(height * 0.3, 190 * boxScale);
const snapPoints = [height * 0.4, height - lowSheet];

/** One station or store, and the button that makes it the cart's place of collection. */
export function FodelStoreDetailsScreen({ navigation, route }: ScreenProps<FodelStoreDetailsParams>) {
  const { item, shippingDetails, isFromBasket = false, isMixedStores = true } = route.params;
  const dispatch = useDispatch();
  const region = useMemo(() => item && regionAt(item.geoPoint, placePictures.span), [item]);

  const confirm = useSingleRun(async () => {
    if (!item) return;
    const outcome = await ask(dispatch, (onCallback) =>
      CartActions.setPickUpPoint({
        cartId: shippingDetails?.cart?.code ?? '',
        guid: shippingDetails?.cart?.guid ?? '',
        ...(!isBrandStore(item) && { params: pickUpPointOf(item) }),
        onCallback,
      }),
    );
    if (!outcome || !navigation.isFocused()) return;
    if (!outcome.status) return tellFailure(outcome.message);
    route.params.onClickCollectStoreCallback?.(item);
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.shipping), {
      isFromBasket,
      pickupPoint: item,
    });
  });

  const details = item && shippingDetails && { place: item, shippingDetails, onConfirm: confirm.run };
  return (
    <View style={styles.page}>
      <ClosablePage
        title={I18nService.t('fodel:stores')}
        isChanging={confirm.isBusy}
        cover={
          details && (
            <GestureHandler
              snapPoints={snapPoints}
              renderHalfContent={<PlaceDetails {...details} />}
              renderContent={<PlaceDetails {...details} isFull />}
            />
          )
        }
      >
        {item && region && (
          <StoreMap
            region={region}
            markers={[placePictures.marker(item, isMixedStores)]}
            bottomInset={lowSheet}
          />
        )}
      </ClosablePage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
