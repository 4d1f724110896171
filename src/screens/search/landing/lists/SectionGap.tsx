import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '#/theme/theme';

/** The grey band between two sections. It covers the line under the last row. */
export const SectionGap = (props: ViewProps) => <View {...props} style={styles.band} />;

const styles = StyleSheet.create({
  band: { height: 16, marginTop: -1, backgroundColor: theme.colors.whiteSmoke },
});
