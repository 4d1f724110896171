import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPageProps';

const bridge =
  'window.ReactNativeWebView={postMessage:function(data){parent.postMessage(String(data),"*")}};';

/** The frame's window when the app may reach into it: only for pages of its own origin. */
function reachable(frame: HTMLIFrameElement | null): (Window & typeof globalThis) | undefined {
  try {
    const inner = frame?.contentWindow as (Window & typeof globalThis) | null | undefined;
    return inner?.document ? inner : undefined;
  } catch {
    return undefined;
  }
}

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
  const latest = useRef(props);
  latest.current = props;
  const steps = useRef(0);

  useImperativeHandle(props.ref, () => ({
    goBack: () => reachable(frame.current)?.history.back(),
    reload: () => reachable(frame.current)?.location.reload(),
    inject: (script) => run(frame.current, script),
  }));

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      const inner = frame.current?.contentWindow;
      if (source !== inner || typeof data !== 'string') return;
      const { source: shown, onMessage } = latest.current;
      const url = reachable(frame.current)?.location.href ?? ('uri' in shown ? shown.uri : 'about:blank');
      onMessage?.(data, url);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const uri = 'uri' in props.source ? props.source.uri : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address starts a new load
  useEffect(() => latest.current.onLoadStart?.(), [uri]);

  const loaded = () => {
    const { script, onNavigation, canLoad, onLoadEnd } = latest.current;
    const page = reachable(frame.current);
    if (page && uri !== undefined) {
      run(frame.current, `${bridge}${script ?? ''}`);
      page.document.addEventListener('click', (event) => {
        const link = (event.target as Element | null)?.closest?.('a[href]') as HTMLAnchorElement | null;
        if (link && canLoad?.(link.href) === false) event.preventDefault();
      });
      steps.current += 1;
      onNavigation?.({ url: page.location.href, title: page.document.title, canGoBack: steps.current > 1 });
    }
    onLoadEnd?.();
  };

  const content =
    'html' in props.source
      ? { srcDoc: `<script>${bridge}</script>${props.source.html}<script>${props.script ?? ''}</script>` }
      : { src: uri };
  return (
    <View style={[styles.fill, props.style]} {...props.testProps}>
      <iframe
        ref={frame}
        title="page"
        sandbox={`allow-scripts allow-forms allow-popups${uri === undefined ? '' : ' allow-same-origin'}`}
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={loaded}
        {...content}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
