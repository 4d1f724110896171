import type { ReactNode } from 'react';

export interface ModalPlaceProps {
  /** Tells one content from the next. */
  readonly content: unknown;
  readonly children?: ReactNode;
}
