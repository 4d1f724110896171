import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage } from '#/platform/views/WebPage';
import type { WebPageProps } from '#/platform/views/WebPageProps';
import { theme } from '#/theme/theme';
import { Spinner } from '../atoms/Spinner';

/** A web page with a spinner until it has loaded for the first time. */
export function LoadedWebPage(props: Omit<WebPageProps, 'onLoadEnd'>) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View style={styles.frame}>
      <WebPage {...props} onLoadEnd={() => setLoaded(true)} />
      {!isLoaded && (
        <View style={styles.cover} pointerEvents="none">
          <Spinner color={theme.colors.gray} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
