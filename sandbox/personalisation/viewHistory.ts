/** What every visitor has looked at, the latest first. */
class ViewHistory {
  private readonly codes = new Map<string, readonly string[]>();

  of = (visitor: string): readonly string[] => this.codes.get(visitor) ?? [];
  add(visitor: string, viewed: readonly string[]): void {
    this.codes.set(visitor, [...new Set([...viewed, ...this.of(visitor)])]);
  }
}

export const viewHistory = () => new ViewHistory();
