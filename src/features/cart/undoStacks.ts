/** A line whose removal can still be taken back. */
export interface UndoEntry {
  readonly productCode: string;
  isUndoPress: boolean;
  timeOutId?: ReturnType<typeof setTimeout>;
}

type Stack = readonly UndoEntry[];
type SetStack = (stack: Stack) => void;

const entryOf = (stack: Stack, productCode: string) =>
  stack.find((entry) => entry.productCode === productCode);

/** The screen owns a stack; its entries are shared with their timers, so they change in place. */
export const undoStacks = {
  /** Gives the new stack too, so that the timer can start before the screen has drawn again. */
  setProductStack(productCode: string, stack: Stack, setStack: SetStack): Stack {
    const entry = entryOf(stack, productCode);
    if (entry) entry.isUndoPress = false;
    const next = entry ? [...stack] : [...stack, { productCode, isUndoPress: false }];
    setStack(next);
    return next;
  },

  /** A line has one timer: pressed again, its wait begins anew. */
  setTimer(
    productCode: string,
    stack: Stack,
    onExpire: (entry: UndoEntry) => void,
    setStack: SetStack,
    delayMs: number,
  ): void {
    const entry = entryOf(stack, productCode);
    if (!entry) return;
    clearTimeout(entry.timeOutId);
    entry.timeOutId = setTimeout(() => onExpire(entry), delayMs);
    setStack([...stack]);
  },

  clearTimer(productCode: string, stack: Stack, setStack: SetStack): void {
    const entry = entryOf(stack, productCode);
    if (entry) entry.isUndoPress = true;
    clearTimeout(entry?.timeOutId);
    setStack([...stack]);
  },
};
