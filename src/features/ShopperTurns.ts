import { Turns } from '#/utils/Turns';
import { sameShopper } from './sameShopper';

/**
 * The turns of one feature's changes of the account or the basket. Readings wait for changes, never the reverse.
 * What still waits when its shopper has left is not sent, and fails without a message.
 */
export class ShopperTurns extends Turns {
  private isHere = () => true;

  override async take(): Promise<() => void> {
    const isHere = sameShopper();
    this.forgetOthers();
    const end = await super.take();
    if (isHere()) return end;
    end();
    throw new Error();
  }

  async read<T>(ask: () => Promise<T>): Promise<T> {
    const isHere = sameShopper();
    for (;;) {
      this.forgetOthers();
      const changes = this.last;
      await changes;
      if (!isHere()) throw new Error();
      const answer = await ask();
      // One from before a change that was begun meanwhile is out of date.
      if (changes === this.last) return answer;
    }
  }

  /** A slow change of somebody who has left holds up nobody. */
  private forgetOthers(): void {
    if (!this.isHere()) this.last = Promise.resolve();
    this.isHere = sameShopper();
  }
}
