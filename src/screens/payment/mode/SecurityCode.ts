export type SecurityCode = ReturnType<typeof createSecurityCode>;

/** A saved card's security code while it is typed. Its field alone follows it: a digit does not draw the page anew. */
export function createSecurityCode() {
  let typed = '';
  let isMissed = false;
  const listeners = new Set<() => void>();
  return {
    current: () => typed,
    enter(code: string): void {
      typed = code;
      for (const listener of listeners) listener();
    },
    /** "Pay" was pressed without it. */
    miss(): void {
      isMissed = true;
    },
    /** Whether it was missed since this was asked last. */
    wasMissed(): boolean {
      const before = isMissed;
      isMissed = false;
      return before;
    },
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
