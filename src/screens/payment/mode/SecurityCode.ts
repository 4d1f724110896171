export type SecurityCode = ReturnType<typeof createSecurityCode>;

/** A saved card's security code while it is typed. Its field alone follows it: a digit does not draw the page anew. */
export function createSecurityCode() {
  let typed = '';
  const listeners = new Set<() => void>();
  return {
    current: () => typed,
    enter(code: string): void {
      typed = code;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
