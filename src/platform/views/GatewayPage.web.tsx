import { useRef } from 'react';
import { View } from 'react-native';
import type { GatewayPageProps } from './GatewayPageProps';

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
  style,
}: GatewayPageProps) {
  const isRead = useRef(false);

  function loaded({ contentDocument: page }: HTMLIFrameElement): void {
    onLoadEnd?.();
    if (!page || isRead.current || !isResult(page.location.href)) return;
    isRead.current = true;
    onResultComing?.();
    onResult(new XMLSerializer().serializeToString(page));
  }

  return (
    <View style={style}>
      <iframe
        title="payment"
        sandbox="allow-scripts allow-forms allow-same-origin"
        style={{ border: 0, width: '100%', height: '100%' }}
        src={'uri' in source ? source.uri : `data:text/html;charset=utf-8,${encodeURIComponent(source.html)}`}
        onLoad={({ currentTarget }) => loaded(currentTarget)}
      />
    </View>
  );
}
