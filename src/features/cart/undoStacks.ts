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

/** The caller keeps the list and gets a new one at each change. Its entries are shared with their timers. */
export const undoStacks = {
  /** Gives the new list too, for a caller whose `setStack` takes effect later. */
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
