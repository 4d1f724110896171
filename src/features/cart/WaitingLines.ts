import { sameShopper } from '../sameShopper';
import { CartUtils } from './CartUtils';
import type { UndoEntry } from './undoStacks';

export type Departure = 'remove' | 'save';
export type Waiting = Readonly<Record<string, Departure | undefined>>;

interface Leaving {
  readonly kind: Departure;
  readonly isShopperHere: () => boolean;
  /** Sends the change. It never fails: what went wrong is the caller's to tell. */
  readonly send: () => Promise<void>;
  /** From then on the line cannot be called back. */
  sending?: Promise<void>;
  end?: () => void;
}

/**
 * The lines that were removed or saved for later, from the press until the basket has been reloaded without them.
 * An `id` tells apart what the basket shows of one product in several cards.
 */
export class WaitingLines {
  private stack: readonly UndoEntry[] = [];
  private readonly leaving = new Map<string, Leaving>();

  constructor(private readonly onChange: (waiting: Waiting, isSending: boolean) => void) {}

  /** Pressed again, a line's wait begins anew. */
  add(id: string, kind: Departure, window: number, send: Leaving['send']): void {
    if (this.leaving.get(id)?.sending) return;
    this.leaving.set(id, { kind, send, isShopperHere: sameShopper() });
    CartUtils.setProductStack(id, this.stack, this.setStack);
    CartUtils.setTimer(id, this.stack, () => this.send(id), this.setStack, window);
    this.tell();
  }

  /** Whether it came in time. */
  undo(id: string): boolean {
    const line = this.leaving.get(id);
    if (!line || line.sending) return false;
    this.drop(id);
    return true;
  }

  /** Ends every wait now. */
  async sendAll(): Promise<void> {
    await Promise.all([...this.leaving.keys()].map((id) => this.send(id)));
  }

  /** Call it when another shopper may have taken over. Nobody waits for the lines of the one before. */
  forgetOthers(): void {
    for (const [id, { isShopperHere }] of this.leaving) if (!isShopperHere()) this.drop(id);
  }

  private send(id: string): Promise<void> | undefined {
    const line = this.leaving.get(id);
    if (line && !line.sending) {
      line.sending = new Promise((end) => {
        line.end = end;
      });
      line.send().finally(() => {
        if (this.leaving.get(id) === line) this.drop(id);
      });
      this.tell();
    }
    return line?.sending;
  }

  private drop(id: string): void {
    CartUtils.clearTimer(id, this.stack, this.setStack);
    this.stack = this.stack.filter((entry) => entry.productCode !== id);
    this.leaving.get(id)?.end?.();
    this.leaving.delete(id);
    this.tell();
  }

  private readonly setStack = (stack: readonly UndoEntry[]): void => {
    this.stack = stack;
  };

  private tell(): void {
    const lines = [...this.leaving];
    this.onChange(
      Object.fromEntries(lines.map(([id, { kind }]) => [id, kind])),
      lines.some(([, { sending }]) => sending),
    );
  }
}
