import { type ComponentType, useEffect, useRef, useState } from 'react';
import { Image, type ImageRequireSource, StyleSheet } from 'react-native';
import type MapView from 'react-native-maps';
import { platformOS } from '../device/platformOS';
import { buildSettings } from '../settings/buildSettings';
import type { MapProps } from './MapProps';

const library = () => require('react-native-maps') as typeof import('react-native-maps');

const isIPhone = platformOS() === 'ios';

function RealMap({ region, markers, showsOwnPosition, bottomInset = 0, onRegionChange, onPress }: MapProps) {
  const { default: View, Marker } = library();
  const map = useRef<MapView>(null);
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (isReady) map.current?.animateToRegion(region);
  }, [isReady, region]);
  return (
    <View
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={region}
      showsUserLocation={showsOwnPosition}
      toolbarEnabled={false}
      // Android fails on a padding for a map that is not ready.
      mapPadding={isReady ? { top: 0, right: 0, bottom: bottomInset, left: 0 } : undefined}
      onMapReady={() => setReady(true)}
      onRegionChangeComplete={(now) => onRegionChange?.(now)}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
    >
      {markers.map(({ key, position: { latitude, longitude }, size, picture, ...marker }) => (
        <Marker
          // Android keeps the first size of a marker's view.
          key={`${key} ${size.height}`}
          coordinate={{ latitude, longitude }}
          title={marker.onPress ? undefined : marker.title}
          accessibilityLabel={marker.title}
          image={isIPhone ? undefined : (picture as ImageRequireSource | undefined)}
          centerOffset={{ x: 0, y: -size.height / 2 }}
          zIndex={marker.isInFront ? 1 : 0}
          stopPropagation
          onPress={marker.onPress}
        >
          {/* An iPhone draws no `image`, and takes its pin's size from the first view in it. */}
          {isIPhone && picture ? <Image source={picture} style={size} /> : marker.view}
        </Marker>
      ))}
    </View>
  );
}

/** The phone's own map. Android has one only with a key. */
export const PhoneMap: ComponentType<MapProps> | undefined =
  isIPhone || buildSettings.GOOGLE_MAPS_KEY ? RealMap : undefined;
