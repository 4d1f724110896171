import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { theme } from '#/theme/theme';

interface Props {
  color: string;
  /** The stage is reached. */
  isEnd?: boolean;
  /** Shown in a reached stage. */
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  linearProgressStyle?: StyleProp<ViewStyle>;
  outerCircleStyle?: StyleProp<ViewStyle>;
}

/** A line that leads to a stage's circle. */
export function StageProgressIndicator({
  color,
  isEnd = false,
  image,
  imageStyle = styles.image,
  linearProgressStyle,
  outerCircleStyle,
}: Props) {
  return (
    <View style={styles.row}>
      <View style={[styles.line, { backgroundColor: color, borderColor: color }, linearProgressStyle]} />
      <View
        style={[
          styles.circle,
          { borderColor: color, backgroundColor: isEnd ? color : theme.colors.white },
          outerCircleStyle,
        ]}
      >
        {image && isEnd && <Image source={image} resizeMode="contain" style={imageStyle} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center' },
  line: { flexShrink: 1, width: 56, height: 2, borderWidth: StyleSheet.hairlineWidth },
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 3,
    paddingStart: 1,
    justifyContent: 'center',
  },
  image: { width: 8, height: 8 },
});
