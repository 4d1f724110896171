import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { StoreMap } from '#/components/map/StoreMap';
import { SearchOpener } from '#/components/molecules/SearchOpener';
import { GestureHandler } from '#/components/organisms/GestureHandler';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { TitledPage } from '#/components/page/TitledPage';
import { ShippingType } from '#/features/shipping/models/ShippingType';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import type { CollectionPlace } from '../mode/CollectionPlace';
import { FodelStationList } from './FodelStationList';
import { KindFilter } from './KindFilter';
import { NoLocationPermissionView } from './NoLocationPermissionView';
import type { FodelStoresListParams } from './PickUpParams';
import { placePictures } from './placePictures';
import { stationCharge } from './stationCharge';
import { usePickUpSearch } from './usePickUpSearch';

const { colors, layout, viewport } = theme;
const snapPoints = [180, viewport.height * 0.4, viewport.height * 0.82];
const lowSheet = viewport.height * 0.18;

/** The partner's stations and the brand's stores: on a map, and by distance in a sheet over it. */
export function FodelStoresListScreen({ navigation, route: { params } }: ScreenProps<FodelStoresListParams>) {
  const { shippingDetails, onClickCollectStoreCallback, isFromBasket = false } = params;
  const { t } = useTranslation('fodel');
  const search = usePickUpSearch(params);
  const { places } = search;
  const isMixedStores = (params.screenType ?? ShippingType.Mixed) === ShippingType.Mixed;

  const onStoreSelect = (item: CollectionPlace) =>
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.fodelStoreDetails), {
      item,
      shippingDetails,
      onClickCollectStoreCallback,
      isFromBasket,
      isMixedStores,
    });

  return (
    <View style={styles.page}>
      <TitledPage title={t('findPickupPoint')}>
        {search.hasLocationPermission ? (
          <>
            <SearchOpener
              hint={t('searchStorePlaceHolderDefault')}
              text={search.place?.formatted_address}
              style={styles.search}
              onPress={search.searchPlaces}
            />
            {isMixedStores && (
              <KindFilter
                showsStores={search.showsStores}
                showsStations={search.showsStations}
                cost={(shippingDetails && stationCharge(shippingDetails)?.value) ?? 0}
                onToggle={search.toggle}
              />
            )}
            <View style={styles.map}>
              <StoreMap
                region={search.region}
                markers={places.map((place) => placePictures.marker(place, isMixedStores))}
                bottomInset={lowSheet}
                onRegionChange={search.onRegionChange}
              />
              {search.stations && (
                <Button
                  type="rounded"
                  size="small"
                  textType="bold"
                  title={t('searchThisArea')}
                  containerStyle={styles.again}
                  onPress={search.searchThisArea}
                />
              )}
            </View>
          </>
        ) : (
          <NoLocationPermissionView onAllowLocationPress={search.allowLocation} />
        )}
      </TitledPage>
      {shippingDetails && places.length > 0 && (
        <GestureHandler
          snapPoints={snapPoints}
          renderContent={
            <FodelStationList
              shippingDetails={shippingDetails}
              storesList={places}
              isMixedStores={isMixedStores}
              onStoreSelect={onStoreSelect}
            />
          }
        />
      )}
      <SpinnerOverlay visible={search.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  search: { marginHorizontal: layout.screenPadding, marginVertical: 8 },
  map: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: lowSheet + 16 },
  again: {
    paddingHorizontal: 20,
    borderWidth: 0,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
});
