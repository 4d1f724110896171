import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ScaledImage } from '../../atoms/ScaledImage';

interface Props {
  scaledImageSource?: string;
  width?: number;
  height?: number;
  /** "split" leads to two places. */
  type?: 'default' | 'split';
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  /** Ends the test identifiers. */
  prefix?: string | number;
  verticalSlotIndex?: number;
}

/** A banner's picture with one or two press areas. */
export function BannerView({
  scaledImageSource = '',
  width,
  height,
  type = 'default',
  style,
  onPress,
  onPressLeft,
  onPressRight,
  prefix = '',
  verticalSlotIndex,
}: Props) {
  const picture = (
    <ScaledImage
      key={scaledImageSource}
      uri={scaledImageSource}
      width={width}
      basicWidth={width}
      basicHeight={height}
      verticalSlotIndex={verticalSlotIndex}
    />
  );
  if (type === 'default') {
    return (
      <Pressable
        accessibilityRole="button"
        style={style}
        onPress={onPress}
        {...AutomationUtils.testProps(`toDefaultBanner${prefix}`)}
      >
        {picture}
      </Pressable>
    );
  }
  const half = (name: string, press?: () => void) => (
    <Pressable
      accessibilityRole="button"
      style={styles.half}
      onPress={press}
      {...AutomationUtils.testProps(`toSplitBanner${name}${prefix}`)}
    />
  );
  return (
    <View style={style}>
      {picture}
      <View style={[StyleSheet.absoluteFill, styles.halves]}>
        {half('Left', onPressLeft)}
        {half('Right', onPressRight)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ halves: { flexDirection: 'row' }, half: { flex: 1 } });
