import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPageProps';

/** What a web view shows by itself. It starts no other app: that is for `canLoad` to do. */
const isPage = (url: string): boolean => /^(https?|data|blob|about):/i.test(url);

const player = {
  allowsFullscreenVideo: true,
  mediaPlaybackRequiresUserAction: true,
  androidLayerType: 'software',
} as const;

export function WebPage(props: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(props.ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    inject: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
  }));

  const mayLoad = (url: string): boolean => {
    if (url.startsWith('about:')) return true; // an iPhone's name for given HTML
    return props.canLoad?.(url) !== false && isPage(url);
  };
  // A handler gives the page its way into the app, and an iPhone runs no script without one.
  const hasBridge = !!(props.onMessage || props.script || props.earlyScript);
  return (
    <WebView
      ref={view}
      source={'uri' in props.source ? { uri: props.source.uri } : { html: props.source.html }}
      originWhitelist={['*']}
      // Android would open a link for a new window in none at all.
      setSupportMultipleWindows={false}
      style={props.style}
      injectedJavaScript={props.script && `${props.script}\ntrue;`}
      injectedJavaScriptBeforeContentLoaded={props.earlyScript && `${props.earlyScript}\ntrue;`}
      onMessage={
        hasBridge ? ({ nativeEvent }) => props.onMessage?.(nativeEvent.data, nativeEvent.url) : undefined
      }
      onNavigationStateChange={({ url, title, canGoBack }) => props.onNavigation?.({ url, title, canGoBack })}
      // Only the page itself asks, not what it embeds. Android asks for the page alone and leaves the mark out.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false ? isPage(url) : mayLoad(url)
      }
      onLoadEnd={props.onLoadEnd}
      onError={props.onError}
      scrollEnabled={props.scrollEnabled}
      {...(props.isPlayer && player)}
      {...props.testProps}
    />
  );
}
