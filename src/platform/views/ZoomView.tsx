import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';
import type { ZoomViewProps } from './ZoomViewProps';

/**
 * Pinch or tap twice to zoom. Only zoomed content takes drags, so that a pager around it keeps its swipes. A
 * `GestureRoot` has to lie around that pager, or it takes a pinch for a swipe.
 */
export function ZoomView({ width, height, maxScale, onZoomChange, children }: ZoomViewProps) {
  const zoom = useRef<ResumableZoomRefType>(null);
  const [isZoomed, setZoomed] = useState(false);
  const report = (zoomed: boolean) => {
    setZoomed(zoomed);
    onZoomChange(zoomed);
  };
  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <ResumableZoom
        ref={zoom}
        maxScale={maxScale}
        panEnabled={isZoomed}
        onPinchStart={() => report(true)}
        onGestureEnd={() => report((zoom.current?.getState().scale ?? 1) > 1.01)}
      >
        {children}
      </ResumableZoom>
    </View>
  );
}
