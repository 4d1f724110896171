import type { ReactElement } from 'react';

export interface ZoomViewProps {
  /** Of the window through which the content is seen; what is larger stands in its middle. */
  readonly width: number;
  readonly height: number;
  readonly maxScale: number;
  /** Called when the content leaves its natural size, and when it is back at it. */
  readonly onZoomChange: (isZoomed: boolean) => void;
  readonly children: ReactElement;
}
