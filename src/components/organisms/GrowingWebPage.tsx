import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WebPage } from '#/platform/views/WebPage';
import type { WebPageProps } from '#/platform/views/WebPageProps';
import { theme } from '#/theme/theme';
import { Spinner } from '../atoms/Spinner';

interface Props extends Pick<WebPageProps, 'source' | 'script' | 'canLoad' | 'onLoadEnd'> {
  style?: StyleProp<ViewStyle>;
}

const heightMark = 'page-height:';
/** Until the page tells its own; a browser cannot ask a foreign one. */
const firstHeight = 80;
/** A page that sizes itself by its window would grow without end. */
const greatestHeight = 8000;

const measuring = `(() => {
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, user-scalable=no';
  document.head.append(viewport);
  const page = document.documentElement;
  page.style.overflow = 'hidden';
  new ResizeObserver(() => {
    if (page.offsetWidth > 0) window.ReactNativeWebView.postMessage(
      '${heightMark}' + Math.max(page.offsetHeight, document.body.scrollHeight));
  }).observe(document.body);
})();`;

/** A web page among other blocks: as high as its content, and not scrolling by itself. */
export function GrowingWebPage({ style, script = '', onLoadEnd, ...page }: Props) {
  const [height, setHeight] = useState(firstHeight);
  const [isLoaded, setLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <View style={[styles.frame, { height }, style]}>
      <WebPage
        {...page}
        style={styles.page}
        script={script + measuring}
        scrollEnabled={false}
        onMessage={(message) => {
          const told = message.startsWith(heightMark) ? Number(message.slice(heightMark.length)) : -1;
          if (told >= 0) setHeight(Math.min(Math.ceil(told), greatestHeight));
        }}
        onError={() => setFailed(true)}
        onLoadEnd={() => {
          setLoaded(true);
          onLoadEnd?.();
        }}
      />
      {!isLoaded && <Spinner color={theme.colors.gray} style={styles.cover} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // What has come can be read and tapped, though a picture is still on its way.
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // Android's web view can crash inside a moving screen while it is fully opaque.
  page: { opacity: 0.99 },
});
