import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** Fills a page's body down to the phone's own bar. What lies over its children ends there too. */
export const SafeBottom = ({ children }: { children?: ReactNode }) => (
  <SafeAreaView edges={['bottom']} style={styles.fill}>
    <View style={styles.fill}>{children}</View>
  </SafeAreaView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
