import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPageProps';

export function WebPage(props: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(props.ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    inject: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
  }));
  return (
    <WebView
      ref={view}
      source={'uri' in props.source ? { uri: props.source.uri } : { html: props.source.html }}
      originWhitelist={['*']}
      style={props.style}
      injectedJavaScript={props.script && `${props.script}\ntrue;`}
      injectedJavaScriptBeforeContentLoaded={props.earlyScript && `${props.earlyScript}\ntrue;`}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={({ url, title, canGoBack }) => props.onNavigation?.({ url, title, canGoBack })}
      // Only the page itself asks, not what it embeds. Android does not tell these apart.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => !isTopFrame || (props.canLoad?.(url) ?? true)}
      onLoadStart={props.onLoadStart}
      onLoadEnd={props.onLoadEnd}
      onError={props.onError}
      scrollEnabled={props.scrollEnabled}
      {...props.testProps}
    />
  );
}
