import { createElement } from 'react';
import { useLoaded } from '../hooks/useLoaded';
import type { DragSheetProps } from './DragSheet';
import { lateDragSheet } from './lateDragSheet';

/** The bottom sheet that a finger drags (`DragSheet`), once its code is here. */
export function GestureHandler(props: DragSheetProps) {
  const { value = lateDragSheet.now() } = useLoaded(lateDragSheet.load);
  return value ? createElement(value.dragSheetCode(), props) : null;
}
