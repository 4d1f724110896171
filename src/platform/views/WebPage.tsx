import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { byHttps } from './byHttps';
import { isPage } from './isPage';
import { usePrivateStart } from './usePrivateStart';
import type { WebPageProps } from './WebPageProps';

const player = {
  allowsFullscreenVideo: true,
  mediaPlaybackRequiresUserAction: true,
} as const;

const asAttribute = (text: string): string => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

/** What shows a film as a web site does. A script in place of an address would run as the shop's own. */
const playerPage = (film: string): string => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>body { margin: 0 } iframe { position: absolute; width: 100%; height: 100%; border: 0 }</style>
${isPage(film) ? `<iframe src="${asAttribute(film)}" allowfullscreen></iframe>` : ''}`;

const mostDetours = 8;

function sourceOf({ source, isPlayer, baseUrl }: WebPageProps) {
  if (!('uri' in source)) return { html: source.html };
  const uri = byHttps(source.uri);
  return isPlayer ? { html: playerPage(uri), baseUrl } : { uri };
}

export function WebPage(props: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const isIos = Platform.OS === 'ios';
  const goTo = (url: string) =>
    view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true;`);

  const { privateStart, follow, startPrivately, goOnToSignIn } = usePrivateStart(goTo);
  const source = privateStart ? { uri: privateStart } : props.source;

  const hasCome = useRef(false);
  const come = () => {
    hasCome.current = true;
    goOnToSignIn();
  };
  // Android reloads nothing where the first load was refused.
  const [restarts, setRestarts] = useState(0);
  useImperativeHandle(props.ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => (hasCome.current || isIos ? view.current?.reload() : setRestarts((count) => count + 1)),
    isEmpty: () => !hasCome.current,
    inject: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
  }));

  // Short of memory, a phone ends the page, which is white then. What soon ends again may never fit.
  const [beganAt, setBeganAt] = useState(0);
  const gone = () => (Date.now() - beganAt < 60_000 ? props.onError?.() : setBeganAt(Date.now()));
  const beganAnew = useEffectEvent(() => {
    hasCome.current = false;
    if ('uri' in source) props.onNavigation?.({ url: source.uri, title: '', canGoBack: false });
  });
  useEffect(() => {
    if (beganAt || privateStart) beganAnew();
  }, [beganAt, privateStart]);

  /** What was asked for by HTTPS instead, since another page came. */
  const detours = useRef<readonly string[]>([]);

  // It starts no other app: that is for `canLoad` to do.
  const mayLoad = (address: string): boolean => {
    if (address.startsWith('about:')) return true; // an iPhone's name for given HTML
    const url = byHttps(address);
    // A site's script may have made up the private start: asked about, it could open one of the app's screens instead.
    const isRefused = url !== privateStart && props.canLoad?.(url) === false;
    if (isRefused || !isPage(url)) return false;
    if (isIos && props.isSignIn?.(url) && startPrivately(url)) return false;
    // A site that sends back would do so for ever: the phone refuses it then. A link may be tapped again, though.
    if (url === address || detours.current.length === mostDetours) return true;
    detours.current = [...detours.current, url];
    goTo(url);
    return false;
  };
  /** Android also tells of the end of a load that was refused. */
  const ended: WebViewProps['onLoadEnd'] = ({ nativeEvent }) => {
    if (!('code' in nativeEvent) && byHttps(nativeEvent.url) !== nativeEvent.url) return;
    detours.current = detours.current.filter((url) => url === nativeEvent.url);
    props.onLoadEnd?.();
  };
  // A handler gives the page its way into the app, and an iPhone runs no script without one.
  const hasBridge = !!(props.onMessage || props.script || props.earlyScript);
  return (
    <WebView<object>
      key={`${beganAt} ${restarts} ${!!privateStart}`}
      ref={view}
      source={sourceOf({ ...props, source })}
      incognito={!!privateStart}
      userAgent={props.userAgent}
      originWhitelist={['*']}
      // Android would open a link for a new window in none at all.
      setSupportMultipleWindows={false}
      style={props.style}
      injectedJavaScript={props.script && `${props.script}\ntrue;`}
      injectedJavaScriptBeforeContentLoaded={props.earlyScript && `${props.earlyScript}\ntrue;`}
      onMessage={
        hasBridge ? ({ nativeEvent }) => props.onMessage?.(nativeEvent.data, nativeEvent.url) : undefined
      }
      onNavigationStateChange={({ url, title, canGoBack, navigationType }) => {
        follow({ url, navigationType });
        props.onNavigation?.({ url, title, canGoBack });
      }}
      // Only the page itself asks, not what it embeds. Android asks for the page alone and leaves the mark out.
      onShouldStartLoadWithRequest={({ url, isTopFrame, navigationType }) => {
        // An iPhone tells of a page only when its last picture is there.
        if (navigationType === 'click') hasCome.current = true;
        return isTopFrame === false ? isPage(url) : mayLoad(url);
      }}
      // An iPhone tells of a start before the page comes, Android of an end also where the load was refused.
      {...(isIos ? { onLoad: come } : { onLoadStart: come })}
      onLoadEnd={ended}
      onError={props.onError}
      onHttpError={props.onHttpError}
      renderError={props.renderError}
      onContentProcessDidTerminate={gone}
      onRenderProcessGone={gone}
      scrollEnabled={props.scrollEnabled}
      {...(props.isPlayer && player)}
      {...props.testProps}
    />
  );
}
