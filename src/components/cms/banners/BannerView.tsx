import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { rowPress } from '#/platform/look/rowPress';
import { tapOnly } from '#/platform/look/tapOnly';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ScaledImage } from '../../atoms/ScaledImage';

interface Props {
  /** What a screen reader says of the whole, and of the halves. */
  name?: string;
  leftName?: string;
  rightName?: string;
  scaledImageSource?: string;
  width?: number;
  height?: number;
  /** "split" leads to two places. */
  type?: 'default' | 'split';
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  /** Added to the end of the test identifiers. */
  prefix?: string | number;
  verticalSlotIndex?: number;
}

/** A banner's picture with one or two press areas. */
export function BannerView({
  name,
  leftName,
  rightName,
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
        accessibilityLabel={name || undefined}
        style={style}
        pressRetentionOffset={rowPress}
        onPress={tapOnly(onPress)}
        {...AutomationUtils.testProps(`toDefaultBanner${prefix}`)}
      >
        {picture}
      </Pressable>
    );
  }
  const half = (side: 'Left' | 'Right', spoken?: string, press?: () => void) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spoken || undefined}
      style={styles.half}
      pressRetentionOffset={rowPress}
      onPress={tapOnly(press)}
      {...AutomationUtils.testProps(`toSplitBanner${side}${prefix}`)}
    />
  );
  return (
    <View style={style}>
      {picture}
      <View style={[StyleSheet.absoluteFill, styles.halves]}>
        {half('Left', leftName, onPressLeft)}
        {half('Right', rightName, onPressRight)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ halves: { flexDirection: 'row' }, half: { flex: 1 } });
