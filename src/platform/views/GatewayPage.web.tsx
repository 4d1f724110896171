import { useRef } from 'react';
import { View } from 'react-native';
import type { GatewayPageProps } from './GatewayPageProps';
import { isErrorPage } from './isErrorPage';
import { useFrameHistory } from './useFrameHistory';

/**
 * A frame in the browser. It takes no messages: the app reads the result itself, which a browser allows for pages of
 * the app's own origin only. Given HTML is a data address, and so has an origin of its own.
 */
export function GatewayPage({
  source,
  isResult,
  onResultComing,
  onResult,
  onLoadEnd,
  onError,
  style,
}: GatewayPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isRead = useRef(false);
  useFrameHistory(frame);

  function loaded({ contentDocument: page }: HTMLIFrameElement): void {
    onLoadEnd?.();
    if (!page || isRead.current) return;
    if (!isResult(page.location.href)) {
      if (isErrorPage(page.defaultView)) onError?.();
      return;
    }
    isRead.current = true;
    onResultComing?.();
    onResult(new XMLSerializer().serializeToString(page));
  }

  return (
    <View style={style}>
      <iframe
        ref={frame}
        title="payment"
        sandbox="allow-scripts allow-forms allow-same-origin"
        style={{ border: 0, width: '100%', height: '100%' }}
        src={'uri' in source ? source.uri : `data:text/html;charset=utf-8,${encodeURIComponent(source.html)}`}
        onLoad={({ currentTarget }) => loaded(currentTarget)}
      />
    </View>
  );
}
