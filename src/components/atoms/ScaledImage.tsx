import { useLayoutEffect, useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { GAActions } from '#/events/GAActions';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PicturePlaceholder } from './PicturePlaceholder';
import { useReconnection } from './useReconnection';

interface Size {
  readonly width: number;
  readonly height: number;
}

export interface ScaledImageProps {
  uri: string;
  /** One of the two is wanted, the other follows from the picture's shape. */
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  /** How large the placeholder is. */
  basicWidth?: number;
  basicHeight?: number;
  isVisualNavigationEnabled?: boolean;
  isThemeSupport?: boolean;
  actionName?: string;
  verticalSlotIndex?: number;
  parentIndex?: string;
}

/** The real sizes of the pictures seen before: they take their place at once. */
const measured = new Map<string, Size>();

function scale(real: Size, width?: number, height?: number): Size {
  if (width && !height) return { width, height: (real.height * width) / real.width };
  if (height && !width) return { width: (real.width * height) / real.height, height };
  return real;
}

/** A remote picture in its own shape. It is measured once: an owner that changes the address gives a new key. */
export function ScaledImage(props: ScaledImageProps) {
  const { width, height, style, parentIndex, verticalSlotIndex } = props;
  const [source] = useState({ uri: props.uri });
  const [real, setReal] = useState(() => measured.get(source.uri));
  const [hasFailed, setFailed] = useState(false);
  const { attempt, wait } = useReconnection(hasFailed);
  const [settled, setSettled] = useState<unknown>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: measured once, and again after a failure
  useLayoutEffect(() => {
    setFailed(false);
    if (!source.uri || real) return;
    let isShown = true;
    Image.getSize(
      source.uri,
      (realWidth, realHeight) => {
        const size = { width: realWidth, height: realHeight };
        measured.set(source.uri, size);
        if (isShown) setReal(size);
      },
      () => {
        if (!isShown) return;
        setFailed(true);
        setSettled(wait);
      },
    );
    return () => {
      isShown = false;
    };
  }, [attempt]);

  const size = real && scale(real, width, height);
  if (!size?.width || !size.height)
    return <Waiting {...props} isLoading={!!source.uri && settled !== wait} />;
  return (
    <Image
      key={attempt}
      source={source}
      onError={() => setFailed(true)}
      resizeMode={props.isVisualNavigationEnabled ? 'cover' : 'contain'}
      style={[style, size]}
      {...AutomationUtils.testPropsCarousal(`iScaledImage${parentIndex ?? verticalSlotIndex ?? ''}`)}
    />
  );
}

function Waiting({
  basicWidth,
  basicHeight,
  isVisualNavigationEnabled,
  isThemeSupport,
  actionName = '',
  verticalSlotIndex,
  isLoading,
}: ScaledImageProps & { isLoading: boolean }) {
  if (isVisualNavigationEnabled) {
    const box = { width: basicWidth || 96, height: basicHeight || 45 };
    const picture = I18nService.isRTL ? Images.placeHolderImageVisualAR : Images.placeHolderImageVisualEN;
    return (
      <View style={[styles.ground, box]}>
        {picture && <Image source={picture} resizeMode="contain" style={box} />}
      </View>
    );
  }
  const isCompact =
    isThemeSupport &&
    (actionName.includes('department') || actionName.includes(GAActions.brandPage)) &&
    verticalSlotIndex === 0;
  const box = isCompact
    ? { width: 40, height: 40 }
    : { width: basicWidth || 200, height: basicHeight || 200 };
  return (
    <PicturePlaceholder
      size={box.width}
      pictureWidth={box.width}
      pictureHeight={box.height}
      isLoading={isLoading}
      style={box}
    />
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colors.snow },
});
