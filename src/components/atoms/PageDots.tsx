import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';

interface Props {
  count: number;
  current: number;
  style?: StyleProp<ViewStyle>;
  /** Styles the frame around every dot. */
  dotContainerStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  inactiveOpacity: number;
  inactiveScale?: number;
  testProps?: object;
}

/** One dot for each page, the current one stands out. */
export function PageDots({ count, current, inactiveOpacity, inactiveScale = 1, ...props }: Props) {
  const inactive: ViewStyle = { opacity: inactiveOpacity, transform: [{ scale: inactiveScale }] };
  return (
    <View style={[styles.row, props.style]} pointerEvents="none" {...props.testProps}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <View key={index} style={props.dotContainerStyle}>
          <View style={[styles.dot, props.dotStyle, index !== current && inactive]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { backgroundColor: theme.colors.white },
});
