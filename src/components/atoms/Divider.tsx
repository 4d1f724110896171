import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';

export function Divider({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) {
  return <View style={[styles.rule, containerStyles]} />;
}

const styles = StyleSheet.create({
  rule: { borderWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.lightGray },
});
