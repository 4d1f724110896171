import { type PointerEvent, useRef, useState } from 'react';
import type { ZoomViewProps } from './ZoomViewProps';

interface Point {
  readonly x: number;
  readonly y: number;
}

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);
const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

/** The same gestures from the browser's pointer events: the phones' gesture library would add a third to the page. */
export function ZoomView({ width, height, maxScale, onZoomChange, children }: ZoomViewProps) {
  const content = useRef<HTMLDivElement>(null);
  const fingers = useRef(new Map<number, Point>());
  const [view, setView] = useState({ scale: 1, x: 0, y: 0 });

  function show(wanted: number, { x, y }: Point = view) {
    const scale = clamp(wanted, 1, maxScale);
    const isZoomed = scale > 1;
    /** No further than until the content's edge meets the window's. */
    const within = (offset: number, side = 0, window: number) => {
      const room = isZoomed ? Math.max(0, (side * scale - window) / 2) : 0;
      return clamp(offset, -room, room);
    };
    const { offsetWidth, offsetHeight } = content.current ?? {};
    setView({ scale, x: within(x, offsetWidth, width), y: within(y, offsetHeight, height) });
    if (isZoomed !== view.scale > 1) onZoomChange(isZoomed);
  }

  function move({ pointerId, clientX: x, clientY: y }: PointerEvent) {
    const from = fingers.current.get(pointerId);
    if (!from) return;
    const other = [...fingers.current.values()].find((finger) => finger !== from);
    fingers.current.set(pointerId, { x, y });
    if (other) show((view.scale * distance({ x, y }, other)) / (distance(from, other) || 1));
    else show(view.scale, { x: view.x + x - from.x, y: view.y + y - from.y });
  }
  const lift = ({ pointerId }: PointerEvent) => fingers.current.delete(pointerId);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: zooming only shows larger what is there already
    <div
      style={{ ...frame, width, height, touchAction: view.scale > 1 ? 'none' : 'pan-x' }}
      onPointerDown={({ pointerId, clientX: x, clientY: y }) => fingers.current.set(pointerId, { x, y })}
      onPointerMove={move}
      onPointerUp={lift}
      onPointerCancel={lift}
      onPointerLeave={lift}
      onDoubleClick={() => show(view.scale > 1 ? 1 : maxScale)}
    >
      <div
        ref={content}
        style={{
          pointerEvents: 'none',
          transform: `translate(${view.x}px, ${view.y}px) scale(${view.scale})`,
        }}
      >
        {children}
      </div>
    </div>
  );
}

const frame = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
} as const;
