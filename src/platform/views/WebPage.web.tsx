import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isErrorPage } from './isErrorPage';
import { reachable, useFrameHistory } from './useFrameHistory';
import type { WebPageProps } from './WebPageProps';

const bridge =
  'window.ReactNativeWebView={postMessage:function(data){parent.postMessage(String(data),"*")}};';

/** Marks the messages by which a page of given HTML asks whether a link may be followed. */
const linkMark = 'follow-link:';
const escapeMark = 'press-escape';

/**
 * Given HTML cannot be reached from here, so it reports its links itself, and the key that closes a box. It is drawn
 * as small as its widest table needs, which phones do by themselves.
 */
const inside = `${bridge}
addEventListener('click', (event) => {
  const link = event.target.closest?.('a[href]');
  if (!link || link.getAttribute('href').startsWith('#')) return;
  event.preventDefault();
  parent.postMessage('${linkMark}' + link.href, '*');
});
addEventListener('keyup', ({ key }) => key === 'Escape' && parent.postMessage('${escapeMark}', '*'));
const page = document.documentElement;
new ResizeObserver(() => {
  page.style.zoom = 1;
  const isTooWide = page.scrollWidth > page.clientWidth;
  if (isTooWide) page.style.zoom = Math.max(0.5, page.clientWidth / (page.scrollWidth + 20));
}).observe(page);`;

/** The doctype stays in front: without it the page is laid out by the rules of old. */
const withScripts = (html: string, script = ''): string =>
  html.replace(/^(\s*<!doctype[^>]*>)?/i, (doctype) => `${doctype}<script>${inside}</script>`) +
  `<script>${script}</script>`;

function run(frame: HTMLIFrameElement | null, script: string): void {
  const page = reachable(frame);
  if (!page) return;
  const element = page.document.createElement('script');
  element.textContent = script;
  page.document.head.append(element);
  element.remove();
}

/**
 * A frame in the browser. Given HTML runs with an origin of its own, so it cannot read what the app stores.
 * Foreign pages are shown, but neither injected into nor followed: the browser allows neither.
 */
export function WebPage(props: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useFrameHistory(frame);
  const latest = useRef(props);
  latest.current = props;

  useImperativeHandle(props.ref, () => ({
    goBack: () => reachable(frame.current)?.history.back(),
    reload: () => reachable(frame.current)?.location.reload(),
    isEmpty: () => false,
    inject: (script) => run(frame.current, script),
  }));

  useEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent) => {
      const inner = frame.current?.contentWindow;
      if (source !== inner || typeof data !== 'string') return;
      const { source: shown, onMessage, canLoad } = latest.current;
      if ('html' in shown && data === escapeMark) {
        frame.current?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
        return;
      }
      if ('html' in shown && data.startsWith(linkMark)) {
        const link = data.slice(linkMark.length);
        if (!/^https?:/.test(link)) return;
        if (canLoad?.(link) !== false) inner?.location.replace(link);
        // Covered, such a frame would keep the keyboard, Alt+Left too.
        else frame.current?.blur();
        return;
      }
      const url = reachable(frame.current)?.location.href ?? ('uri' in shown ? origin : 'about:blank');
      onMessage?.(data, url);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const uri = 'uri' in props.source ? props.source.uri : undefined;
  /** The first page, and one that comes back. */
  const isExpected = useRef(true);

  const loaded = () => {
    const { script = '', earlyScript = '', canLoad, onNavigation, onLoadEnd } = latest.current;
    const page = reachable(frame.current);
    if (page && uri !== undefined) {
      // Safari before 26.2 does not tell where a script leads a page. Where it may not be, it is sent back.
      if (!page.navigation) {
        const mayStay = isExpected.current || canLoad?.(page.location.href) !== false;
        isExpected.current = !mayStay;
        if (!mayStay) return page.history.back();
      }
      run(frame.current, bridge + earlyScript + script);
      const leave = (event: Event, url: string) => {
        if (latest.current.canLoad?.(url) === false) event.preventDefault();
        // A foreign page cannot be asked for its address once it has come.
        else if (new URL(url).origin !== location.origin)
          latest.current.onNavigation?.({ url, title: '', canGoBack: false });
      };
      page.navigation?.addEventListener('navigate', (event) => {
        const isLeaving = event.cancelable && !event.destination.sameDocument;
        if (isLeaving) leave(event, event.destination.url);
      });
      page.document.addEventListener('click', (event) => {
        const link = (event.target as Element | null)?.closest?.('a[href]') as HTMLAnchorElement | null;
        if (!link || /^(javascript|blob):/.test(link.href)) return;
        if (/^https?:/.test(link.href)) {
          if (!page.navigation) leave(event, link.href);
          return;
        }
        // Telephone numbers and mail addresses are no navigation, and start no other app by themselves.
        event.preventDefault();
        latest.current.canLoad?.(link.href);
      });
      onNavigation?.({
        url: page.location.href,
        title: page.document.title,
        canGoBack: page.navigation?.canGoBack ?? false,
      });
    }
    onLoadEnd?.();
    if (isErrorPage(page)) latest.current.onHttpError?.();
  };

  const srcDoc = 'html' in props.source ? withScripts(props.source.html, props.script) : undefined;
  return (
    <View style={[styles.fill, props.style]} {...props.testProps}>
      <iframe
        // A frame that is still loading its first text ignores a second one.
        key={srcDoc}
        ref={frame}
        title="page"
        allowFullScreen={props.isPlayer}
        sandbox={`allow-scripts allow-forms allow-popups${uri === undefined ? '' : ' allow-same-origin'}`}
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={loaded}
        src={uri}
        srcDoc={srcDoc}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
