import { useMemo, useRef, useState } from 'react';
import { useNewest } from '#/components/hooks/useNewest';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { currentPosition } from '#/components/map/currentPosition';
import { movedTo, regionAt } from '#/components/map/geometry';
import { useLocationAccess } from '#/components/map/useLocationAccess';
import { ConfigHelper } from '#/config/ConfigHelper';
import { FodelService } from '#/features/pickUp/FodelService';
import type { FodelStation } from '#/features/pickUp/models/FodelStation';
import type { PlaceDetail } from '#/features/pickUp/PlacesService';
import { ShippingType } from '#/features/shipping/models/ShippingType';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { Position } from '#/platform/device/position';
import type { MapRegion } from '#/platform/views/MapProps';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { tellFailure } from '../tellFailure';
import type { FodelStoresListParams } from './PickUpParams';
import { nearestFirst } from './pickUpRules';
import { placePictures } from './placePictures';

const dubai = { latitude: 25.2048493, longitude: 55.2707828 };

const getGeolocationOptions = () =>
  PlatformUtils.isIOS()
    ? { isExact: true, timeout: 15_000, maxAge: 10_000 }
    : { isExact: false, timeout: 5000, maxAge: 10_000 };

interface Search {
  /** Where the map is sent. */
  readonly region: MapRegion;
  /** From where the stores are measured. */
  readonly from: Position;
  /** None before the partner's first answer. */
  readonly stations?: readonly FodelStation[];
  readonly isLoading?: boolean;
  readonly showsStores: boolean;
  readonly showsStations: boolean;
  readonly place?: PlaceDetail;
}

/** The places to collect at: around the phone, around a place that was searched, or in the middle of the map. */
export function usePickUpSearch(params: FodelStoresListParams) {
  const { shippingDetails, clickCollectStores, screenType } = params;
  const navigation = useAppNavigation();
  const access = useLocationAccess();
  const [search, setSearch] = useState((): Search => {
    const from = PlatformUtils.isAndroid() ? ConfigHelper.getDefaultLocationFodelLocation() : dubai;
    return {
      from,
      region: regionAt(from, placePictures.span),
      showsStores: screenType !== ShippingType.Fodel,
      showsStations: screenType !== ShippingType.Cnc,
    };
  });
  const change = (next: Partial<Search>) => setSearch((now) => ({ ...now, ...next }));
  /** What the map shows now. */
  const seen = useRef(search.region);
  /** A position or an answer that comes after a newer search has begun is dropped. */
  const newest = useNewest();
  const placeSearch = useRef<'awaited' | 'chosen'>(undefined);

  async function fetchStoresAround(middle: Position): Promise<void> {
    if (!shippingDetails) return;
    const isCurrent = newest.begin();
    const { appKey, country } = shippingDetails.collectionPointPartnerDetails;
    const region = movedTo(seen.current, middle);
    seen.current = region;
    change({ region, isLoading: true });
    const found = await FodelService.getFodelStoresForDetails({
      lat: String(middle.latitude),
      long: String(middle.longitude),
      cod: false,
      lang: I18nService.isRTL ? 'ar' : 'en',
      apiKey: appKey,
      country,
    });
    if (!isCurrent()) return;
    change({ stations: found?.stationsList ?? [], from: region, isLoading: false });
    if (!found) tellFailure();
  }

  async function accessLocation(ask = access.check): Promise<void> {
    const isCurrent = newest.watch();
    if (!(await ask())) return;
    const position = await currentPosition(getGeolocationOptions()).catch(() => undefined);
    if (isCurrent()) await fetchStoresAround(position ?? seen.current);
  }

  const searchPlaces = () =>
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.fodelPlacesList), {
      onPlaceSelectedCallback(place) {
        const { lat, lng } = place.geometry.location;
        placeSearch.current = 'chosen';
        change({ place });
        fetchStoresAround({ latitude: lat, longitude: lng });
      },
    });

  useOnFocus(() => {
    if (placeSearch.current === 'chosen') return;
    if (placeSearch.current === 'awaited') navigation.goBack();
    else if (params.shouldShowPlaceSearchScreen) {
      placeSearch.current = 'awaited';
      searchPlaces();
    } else accessLocation();
  });

  const { stations, from, showsStations, showsStores } = search;
  const places = useMemo(
    () => nearestFirst((showsStations && stations) || [], (showsStores && clickCollectStores) || [], from),
    [showsStations, stations, showsStores, clickCollectStores, from],
  );

  return {
    ...search,
    hasLocationPermission: access.hasLocationPermission,
    allowLocation: () => accessLocation(access.allow),
    places,
    searchPlaces,
    searchThisArea: () => fetchStoresAround(seen.current),
    toggle: (kind: 'showsStores' | 'showsStations') => change({ [kind]: !search[kind], from: seen.current }),
    onRegionChange(region: MapRegion): void {
      seen.current = region;
    },
  };
}
