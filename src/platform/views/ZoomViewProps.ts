import type { ReactElement } from 'react';

export interface ZoomViewProps {
  /** Of the window through which the content is seen; what is larger stands in its middle. */
  readonly width: number;
  readonly height: number;
  readonly maxScale: number;
  /** The content has left its natural size, or is back at it. */
  readonly onZoomChange: (isZoomed: boolean) => void;
  readonly children: ReactElement;
}
