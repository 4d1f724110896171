import { useRef } from 'react';
import { View } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import type { GatewayPageProps } from './GatewayPageProps';

const readBack = 'window.ReactNativeWebView.postMessage(document.documentElement.innerHTML); true;';

/** A bank's or gateway's pages, up to the backend's page with the result. */
export function GatewayPage({
  source,
  isResult,
  onResultComing,
  onResult,
  style,
  ...events
}: GatewayPageProps) {
  const view = useRef<WebView>(null);
  const shown = useRef('');
  const stage = useRef<'waiting' | 'asked' | 'read'>('waiting');

  function follow({ url, loading }: WebViewNavigation): void {
    shown.current = url;
    if (!isResult(url)) return;
    onResultComing?.();
    if (loading || stage.current !== 'waiting') return;
    stage.current = 'asked';
    view.current?.injectJavaScript(readBack);
  }

  function hear({ url: sender, data }: { url: string; data: string }): void {
    // Android names the sender by its origin alone.
    const isFromResult = isResult(sender) || shown.current.startsWith(sender.replace(/\/?$/, '/'));
    if (stage.current !== 'asked' || !isResult(shown.current) || !isFromResult) return;
    stage.current = 'read';
    onResult(data);
  }

  return (
    <View style={style}>
      <WebView
        ref={view}
        source={source}
        originWhitelist={['*']}
        thirdPartyCookiesEnabled
        domStorageEnabled
        scalesPageToFit
        cacheEnabled={false}
        allowFileAccess={false}
        setSupportMultipleWindows={false}
        androidLayerType="software"
        onNavigationStateChange={follow}
        onMessage={({ nativeEvent }) => hear(nativeEvent)}
        {...events}
      />
    </View>
  );
}
