/*
 * Draws a translucent bar that takes no touches. Its own size and colour win over
 * `containerStyle`, which can still place it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** The small bar above a sheet. */
export const Knob = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={[containerStyle, styles.bar]} />
);

const styles = StyleSheet.create({
  bar: { width: 48, height: 6, borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.45)' },
});
