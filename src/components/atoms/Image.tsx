import { Image as CachedImage, type ImageContentFit } from 'expo-image';
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { platformOS } from '#/platform/device/platformOS';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PicturePlaceholder } from './PicturePlaceholder';
import { useReconnection } from './useReconnection';

const contentFits = {
  stretch: 'fill',
  contain: 'contain',
  cover: 'cover',
  center: 'none',
} as const satisfies Record<string, ImageContentFit>;

// An iPhone would keep every picture until its memory runs short. Android's module knows no such call, and needs none.
if (platformOS() === 'ios') CachedImage.configureCache({ maxMemoryCost: 128 * 1024 * 1024 });

export interface ImageProps {
  /** `{ uri }` of a remote picture, or one that ships with the app. */
  source: unknown;
  /** What a screen reader says of it. */
  description?: string;
  height?: DimensionValue;
  width?: DimensionValue;
  resizeMode?: keyof typeof contentFits;
  style?: StyleProp<ViewStyle>;
  /** "height" keeps the height and takes the width from the loaded picture; for "contain" only. */
  fixedAxis?: 'height';
  /** Added to the end of the test identifiers. */
  prefix?: string;
  testID?: string;
  onLoadStart?: () => void;
}

/** What tells one picture from another: its address, or the packaged picture itself. */
const keyOf = (source: unknown): unknown =>
  typeof source === 'object' && source !== null && 'uri' in source ? source.uri : source;

/** Pictures that have come before are in the cache: no placeholder flashes up for them in a list. */
const arrived = new Set<unknown>();

/** A picture in its frame, with the brand's sign until it has arrived. */
export function Image({
  source,
  description,
  height,
  width,
  resizeMode = 'stretch',
  style,
  fixedAxis,
  prefix = '',
  testID,
  onLoadStart,
}: ImageProps) {
  const key = keyOf(source);
  const [hasFailed, setFailed] = useState(false);
  const { attempt, wait } = useReconnection(hasFailed, key);
  /** Tells one loading from another. */
  const loading = useMemo(() => ({ key, attempt }), [key, attempt]);
  // Not by loading: where a picture is really missing, the placeholder would blink with each attempt.
  const [settled, setSettled] = useState<unknown>();
  const isSettled = settled === wait || arrived.has(key);
  const [loadedWidth, setLoadedWidth] = useState<number>();
  const frameWidth = loadedWidth ?? width;

  const latestLoadStart = useRef(onLoadStart);
  latestLoadStart.current = onLoadStart;
  // Before any event of the new loading.
  useLayoutEffect(() => {
    setFailed(false);
    if (loading.key) latestLoadStart.current?.();
  }, [loading]);

  // Its arrival takes the placeholder away and need not draw the picture a second time.
  const picture = useMemo(() => {
    const { key, attempt } = loading;
    if (!key) return null;
    const hasComeBefore = arrived.has(key);
    return (
      <CachedImage
        // Each attempt is a new view: the same one would not ask again.
        key={attempt}
        source={source as { uri: string }}
        // On Android it would be an element of its own also within a button.
        accessible={!!description && platformOS() === 'ios'}
        accessibilityLabel={description}
        accessibilityIgnoresInvertColors={typeof key === 'string'}
        contentFit={contentFits[resizeMode]}
        cachePolicy="memory-disk"
        recyclingKey={typeof key === 'string' ? key : undefined}
        testID={platformOS() === 'ios' ? testID : undefined}
        style={{ height: height ?? '100%', width: frameWidth ?? '100%' }}
        onLoad={({ source: loaded }) => {
          arrived.add(key);
          setFailed(false);
          if (resizeMode === 'contain' && fixedAxis === 'height' && typeof height === 'number')
            setLoadedWidth((loaded.width * height) / loaded.height);
        }}
        onError={() => setFailed(true)}
        // After a failure too: an empty area then, and no spinner that turns for ever.
        onLoadEnd={() => {
          if (!hasComeBefore) setSettled(wait);
        }}
      />
    );
  }, [loading, wait, source, description, resizeMode, testID, height, frameWidth, fixedAxis]);

  return (
    <View
      style={[{ height, width: frameWidth }, style]}
      {...AutomationUtils.testProps(`img${prefix}`)}
      {...(description ? { accessible: false } : undefined)}
    >
      {(!key || !isSettled) && (
        <PicturePlaceholder
          size={typeof width === 'number' ? width : theme.viewport.width}
          pictureWidth={typeof frameWidth === 'number' ? frameWidth : undefined}
          pictureHeight={typeof height === 'number' ? height : 200}
          isLoading={Boolean(key)}
          testId={prefix}
          style={StyleSheet.absoluteFill}
        />
      )}
      {picture}
    </View>
  );
}
