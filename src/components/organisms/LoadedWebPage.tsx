import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { WebPage } from '#/platform/views/WebPage';
import type { WebPageProps } from '#/platform/views/WebPageProps';
import { theme } from '#/theme/theme';
import { Spinner } from '../atoms/Spinner';
import { ErrorRetryView } from './ErrorRetryView';

/** A web page with a spinner until it has loaded for the first time, and a way to try again where it does not. */
export function LoadedWebPage(props: Omit<WebPageProps, 'renderError'>) {
  const [isLoaded, setLoaded] = useState(false);
  const [retries, setRetries] = useState(0);
  const retry = () => {
    setLoaded(false);
    setRetries(retries + 1);
  };
  return (
    <View style={styles.frame}>
      <WebPage
        key={retries}
        {...props}
        onLoadEnd={() => {
          setLoaded(true);
          props.onLoadEnd?.();
        }}
        renderError={() => (
          <View style={styles.error}>
            <ErrorRetryView text={I18nService.t('common:genericError')} onPress={retry} />
          </View>
        )}
      />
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
  error: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.white },
});
