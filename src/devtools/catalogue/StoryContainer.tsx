import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

/** The frame around every story. */
export const StoryContainer = ({ story }: { story: () => ReactElement }) => (
  <View style={styles.frame}>{story()}</View>
);

const styles = StyleSheet.create({ frame: { flexGrow: 1, marginVertical: 50, marginHorizontal: 20 } });
