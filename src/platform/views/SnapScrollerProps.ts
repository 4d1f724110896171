import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SnapScrollerHandle {
  scrollTo(offset: number, isAnimated: boolean): void;
}

/** A row of pages that comes to rest at a page. All offsets count from the edge where reading starts. */
export interface SnapScrollerProps {
  readonly ref?: Ref<SnapScrollerHandle>;
  /** From the start of one page to that of the next. */
  readonly interval: number;
  /** Free space before the first and after the last page. */
  readonly edges?: readonly [start: number, end: number];
  readonly initialOffset?: number;
  readonly isScrollEnabled?: boolean;
  readonly showsIndicator?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly testProps?: object;
  readonly onScroll?: (offset: number) => void;
  /** These two are called when a finger begins to drag the row, and when it lets go. */
  readonly onDragStart?: () => void;
  readonly onDragEnd?: (offset: number) => void;
  /** Every movement has ended, whoever began it. */
  readonly onRest?: (offset: number) => void;
  readonly children?: ReactNode;
}
