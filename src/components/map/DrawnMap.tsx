import { useRef, useState } from 'react';
import { Image, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { MapProps, MapRegion } from '#/platform/views/MapProps';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';
import { useLoaded } from '../hooks/useLoaded';
import { useStableCallback } from '../hooks/useStableCallback';
import { Camera, type Size } from './Camera';
import { currentPosition } from './currentPosition';
import { DrawnLand } from './DrawnLand';

const { colors } = theme;

/** The map where the phone has none: it needs neither a key nor a connection. */
export function DrawnMap(props: MapProps) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      style={styles.pane}
      onLayout={({ nativeEvent: { layout } }) => layout.width * layout.height > 0 && setSize(layout)}
    >
      {size && <Picture {...props} size={size} />}
    </View>
  );
}

function Picture({ region, markers, size, bottomInset = 0, ...map }: MapProps & { size: Size }) {
  const [moved, setMoved] = useState<{ from: MapRegion; to: MapRegion }>();
  const camera = new Camera(moved?.from === region ? moved.to : region, size);

  const move = useStableCallback((to: MapRegion, isAtRest: boolean) => {
    setMoved({ from: region, to });
    if (isAtRest) map.onRegionChange?.(to);
  });
  const held = useRef(camera);
  const hold = useStableCallback(() => {
    held.current = camera;
  });
  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > 6,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: hold,
      onPanResponderMove: (_, { dx, dy }) => move(held.current.dragged(dx, dy), false),
      onPanResponderRelease: (_, { dx, dy }) => move(held.current.dragged(dx, dy), true),
    }),
  );

  return (
    <View style={styles.pane} {...drag.panHandlers}>
      <Pressable accessible={false} focusable={false} style={styles.pane} onPress={map.onPress}>
        <DrawnLand camera={camera} size={size} middle={(size.height - bottomInset) / 2} />
      </Pressable>
      {/* Shifts from the middle, since they do not mirror in Arabic. */}
      <View pointerEvents="box-none" style={[styles.pins, { bottom: bottomInset }]}>
        {map.showsOwnPosition && <OwnPosition camera={camera} />}
        {markers.map(({ key, position, title, size: pin, picture, view, isInFront, onPress }) => {
          const { x, y } = camera.place(position);
          if (Math.abs(x) > size.width || Math.abs(y) > size.height) return null;
          const transform = [{ translateX: x }, { translateY: y - pin.height / 2 }];
          return (
            <Pressable
              key={key}
              testID="mapMarker"
              accessibilityRole={onPress ? 'button' : 'image'}
              accessibilityLabel={title}
              focusable={!!onPress}
              hitSlop={8}
              style={[styles.pin, pin, { transform, zIndex: isInFront ? 1 : 0 }]}
              onPress={onPress}
            >
              {picture ? <Image source={picture} resizeMode="contain" style={pin} /> : view}
            </Pressable>
          );
        })}
      </View>
      {!map.isStill && (
        <View style={styles.zoom}>
          <ZoomButton name="zoomIn" sign="+" onPress={() => move(camera.zoomed(2), true)} />
          <ZoomButton name="zoomOut" sign="−" onPress={() => move(camera.zoomed(0.5), true)} />
        </View>
      )}
    </View>
  );
}

const ZoomButton = ({
  name,
  sign,
  onPress,
}: {
  name: 'zoomIn' | 'zoomOut';
  sign: string;
  onPress: () => void;
}) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={I18nService.t(`common:${name}`)}
    style={styles.zoomButton}
    onPress={onPress}
  >
    <Text type="large" allowFontScaling={false}>
      {sign}
    </Text>
  </Touchable>
);

const findPhone = () => currentPosition({ isExact: false, timeout: 20_000, maxAge: 60_000 });

function OwnPosition({ camera }: { camera: Camera }) {
  const { value } = useLoaded(findPhone);
  if (!value) return null;
  const { x, y } = camera.place(value);
  return (
    <View
      pointerEvents="none"
      style={[styles.dot, { transform: [{ translateX: x }, { translateY: y }] }]}
      {...AutomationUtils.testProps('viwOwnPosition')}
    />
  );
}

const styles = StyleSheet.create({
  pane: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  pins: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pin: { position: 'absolute' },
  dot: {
    position: 'absolute',
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: '#1A73E8',
  },
  zoom: { position: 'absolute', top: 12, end: 12, gap: 6 },
  zoomButton: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
});
