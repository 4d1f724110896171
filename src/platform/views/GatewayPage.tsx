import { useRef } from 'react';
import { Platform, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { GatewayPageProps } from './GatewayPageProps';
import { isPage } from './isPage';

const readBack = 'window.ReactNativeWebView.postMessage(document.documentElement.innerHTML); true;';

/** Android's web view can crash in a moving screen. Software, which draws no video, prevents that. */
const still = { androidLayerType: 'software' } as const;

/** So does a trace of transparency. An iPhone would fill its screen with the picture, or wait for a tap on it. */
const withCamera = {
  allowsInlineMediaPlayback: true,
  mediaPlaybackRequiresUserAction: false,
  style: { opacity: 0.99 },
} as const;

/** A bank's or gateway's pages, up to the backend's page with the result. */
export function GatewayPage({
  source,
  hasCamera,
  isResult,
  onResultComing,
  onResult,
  onLoadStart,
  onLoadEnd,
  onError,
  onGone,
  openLink,
  renderError,
  style,
}: GatewayPageProps) {
  const view = useRef<WebView<object>>(null);
  const shown = useRef('');
  const stage = useRef<'waiting' | 'asked' | 'read'>('waiting');

  function follow({ url }: { readonly url: string }): void {
    shown.current = url;
    if (isResult(url)) onResultComing?.();
  }

  function ask({ url }: { readonly url: string }): void {
    if (!isResult(url) || stage.current === 'read') return;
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

  function goOn(url: string | undefined): void {
    // A page that asks for its own address as an app's would do so for ever.
    if (url && url !== shown.current)
      view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true;`);
  }

  function mayLoad({ url, isTopFrame }: { readonly url: string; readonly isTopFrame?: boolean }): boolean {
    if (!openLink || isPage(url)) return true;
    // An iPhone marks what the page only embeds. Android leaves the mark out.
    if (isTopFrame !== false) openLink(url).then(goOn);
    return false;
  }

  return (
    <View style={style}>
      <WebView<object>
        ref={view}
        source={source}
        originWhitelist={['*']}
        thirdPartyCookiesEnabled
        domStorageEnabled
        scalesPageToFit
        cacheEnabled={false}
        allowFileAccess={false}
        setSupportMultipleWindows={false}
        {...(hasCamera ? withCamera : still)}
        onShouldStartLoadWithRequest={mayLoad}
        onNavigationStateChange={follow}
        // An iPhone names the next address before it asks for it: only a finished load has the page.
        onLoad={({ nativeEvent }) => ask(nativeEvent)}
        onMessage={({ nativeEvent }) => hear(nativeEvent)}
        // Android also tells of a start where a page only changes its own address, and then of no end.
        onLoadStart={({ nativeEvent }) => (nativeEvent.loading || Platform.OS === 'ios') && onLoadStart?.()}
        onLoadEnd={onLoadEnd}
        onError={onError}
        // A result is read, whatever its status.
        onHttpError={({ nativeEvent }) => !isResult(nativeEvent.url) && onError?.()}
        renderError={renderError}
        onContentProcessDidTerminate={onGone}
        onRenderProcessGone={onGone}
      />
    </View>
  );
}
