import { CartUtils } from './CartUtils';
import type { UndoEntry } from './undoStacks';

export type Departure = 'remove' | 'save';
export type Waiting = Readonly<Record<string, Departure | undefined>>;

interface Leaving {
  readonly kind: Departure;
  /** Sends the change. It never fails: what went wrong is the caller's to tell. */
  readonly send: () => Promise<void>;
  /** From then on the line cannot be called back. */
  sending?: Promise<void>;
}

/** The lines that were removed or saved for later, from the press until the basket has been reloaded without them. */
export class WaitingLines {
  private stack: readonly UndoEntry[] = [];
  private readonly leaving = new Map<string, Leaving>();

  constructor(private readonly onChange: (waiting: Waiting, isSending: boolean) => void) {}

  /** Pressed again, a line's wait begins anew. */
  add(productCode: string, kind: Departure, window: number, send: Leaving['send']): void {
    if (this.leaving.get(productCode)?.sending) return;
    this.leaving.set(productCode, { kind, send });
    CartUtils.setProductStack(productCode, this.stack, this.setStack);
    CartUtils.setTimer(productCode, this.stack, () => this.send(productCode), this.setStack, window);
    this.tell();
  }

  /** Whether it came in time. */
  undo(productCode: string): boolean {
    const line = this.leaving.get(productCode);
    if (!line || line.sending) return false;
    this.drop(productCode);
    return true;
  }

  /** Ends every wait now. */
  async sendAll(): Promise<void> {
    await Promise.all([...this.leaving.keys()].map((productCode) => this.send(productCode)));
  }

  private send(productCode: string): Promise<void> | undefined {
    const line = this.leaving.get(productCode);
    if (line && !line.sending) {
      line.sending = line.send().finally(() => this.drop(productCode));
      this.tell();
    }
    return line?.sending;
  }

  private drop(productCode: string): void {
    CartUtils.clearTimer(productCode, this.stack, this.setStack);
    this.stack = this.stack.filter((entry) => entry.productCode !== productCode);
    this.leaving.delete(productCode);
    this.tell();
  }

  private readonly setStack = (stack: readonly UndoEntry[]): void => {
    this.stack = stack;
  };

  private tell(): void {
    const lines = [...this.leaving];
    this.onChange(
      Object.fromEntries(lines.map(([productCode, { kind }]) => [productCode, kind])),
      lines.some(([, { sending }]) => sending),
    );
  }
}
