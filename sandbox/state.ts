/**
 * What one sandbox remembers. A service declares its share as a function that makes the first state and asks
 * for it with `state.part(cartBook)` at every request, so that a reset starts all services afresh.
 */
export class SandboxState {
  private readonly parts = new Map<unknown, unknown>();

  part<T>(make: (state: SandboxState) => T): T {
    if (!this.parts.has(make)) this.parts.set(make, make(this));
    return this.parts.get(make) as T;
  }

  reset(): void {
    this.parts.clear();
  }
}
