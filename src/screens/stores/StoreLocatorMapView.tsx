import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { movedTo, regionAround } from '#/components/map/geometry';
import { StoreMap } from '#/components/map/StoreMap';
import type { StoreModel } from '#/models/StoreModel';
import type { MapMarker, MapRegion } from '#/platform/views/MapProps';
import { Images } from '#/theme/Images';
import { StoreCard } from './StoreCard';

interface Props {
  stores: readonly StoreModel[];
  showsOwnPosition: boolean;
  onStorePress: (store: StoreModel) => void;
}

interface Shown {
  /** Where the stores stand that the map was last fitted to: the same ones, fetched anew, do not move it. */
  readonly places?: string;
  readonly region?: MapRegion;
  readonly activeIndex?: number;
}

/** A number that nobody entered reads as 0, and no store stands there. */
const hasPlace = ({ geoPoint }: StoreModel) => geoPoint.latitude !== 0 && geoPoint.longitude !== 0;

export function StoreLocatorMapView({ stores: all, showsOwnPosition, onStorePress }: Props) {
  const stores = all.filter(hasPlace);
  const positions = stores.map(({ geoPoint }) => geoPoint);
  const places = JSON.stringify(positions);
  const [shown, show] = useState<Shown>({});
  const { region, activeIndex = -1 } = shown;
  if (shown.places !== places) show({ places, region: stores.length > 0 ? regionAround(positions) : region });

  const seen = useRef(region);
  useEffect(() => {
    seen.current = region;
  }, [region]);

  const active: StoreModel | undefined = stores[activeIndex];
  const markers = stores.map(
    (store, index): MapMarker => ({
      key: String(index),
      position: store.geoPoint,
      title: store.displayName,
      ...(store === active
        ? { picture: Images.primaryMarker, size: { width: 48, height: 62 }, isInFront: true }
        : { picture: Images.redMarker, size: { width: 24, height: 31 } }),
      onPress() {
        show({ places, activeIndex: index, region: seen.current && movedTo(seen.current, store.geoPoint) });
        onStorePress(store);
      },
    }),
  );

  return (
    <View style={styles.fill}>
      {region && (
        <StoreMap
          region={region}
          markers={markers}
          showsOwnPosition={showsOwnPosition}
          bottomInset={active ? 100 : 0}
          onRegionChange={(now) => {
            seen.current = now;
          }}
          onPress={() => show({ places, region })}
        />
      )}
      {active && <StoreCard store={active} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, justifyContent: 'flex-end' } });
