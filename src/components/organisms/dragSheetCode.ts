import { DragSheet } from './DragSheet';

/** Behind a function, so that the sheet's libraries run when it is first drawn and not when they arrive. */
export const dragSheetCode = () => DragSheet;
