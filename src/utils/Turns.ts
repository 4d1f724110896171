/** Lets work that must not overlap go one after the other, in the order of asking. */
export class Turns {
  protected last: Promise<void> = Promise.resolve();

  /** Waits for those who asked before, and gives the function that ends this turn. */
  take(): Promise<() => void> {
    return new Promise((begin) => {
      this.last = this.last.then(() => new Promise<void>((end) => begin(end)));
    });
  }

  async run<T>(work: () => Promise<T>): Promise<T> {
    const end = await this.take();
    try {
      return await work();
    } finally {
      end();
    }
  }

  /** Work that waits for those who asked before, but holds up nobody. */
  async follow<T>(work: () => Promise<T>): Promise<T> {
    (await this.take())();
    return work();
  }
}
