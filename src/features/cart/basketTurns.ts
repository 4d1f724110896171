import { ShopperTurns } from '../ShopperTurns';

/**
 * Changes of the basket go one after the other, or a late answer would bring back what another has taken out.
 * Additions follow those changes, but undo nothing: nobody waits for them.
 */
class BasketTurns extends ShopperTurns {
  private hasCrossed = false;
  /** How many changes and additions there were so far, and how many additions have not ended. */
  private begun = 0;
  private underWay = 0;

  /** What the present change was answered; nothing when an addition has ended meanwhile, which may be missing there. */
  whole<T>(answer: T): T | undefined {
    return this.hasCrossed ? undefined : answer;
  }

  override run<T>(change: () => Promise<T>): Promise<T> {
    return super.run(() => {
      this.hasCrossed = false;
      this.begun++;
      return change();
    });
  }

  /** `isAlone` tells whether nothing else can have changed the basket since the addition began. */
  override follow<T>(addition: (isAlone: () => boolean) => Promise<T>): Promise<T> {
    return super.follow(() => {
      const place = ++this.begun;
      const isFirst = ++this.underWay === 1;
      return addition(() => isFirst && this.begun === place).finally(() => {
        this.underWay--;
        this.hasCrossed = true;
      });
    });
  }
}

export const basketTurns = new BasketTurns();
