import { ShopperTurns } from '../ShopperTurns';

/**
 * Changes of the basket go one after the other, or a late answer would bring back what another has taken out.
 * Additions follow those changes, but undo nothing: nobody waits for them.
 */
class BasketTurns extends ShopperTurns {
  private hasCrossed = false;

  /** What the present change was answered; nothing when an addition has ended meanwhile, which may be missing there. */
  whole<T>(answer: T): T | undefined {
    return this.hasCrossed ? undefined : answer;
  }

  override run<T>(change: () => Promise<T>): Promise<T> {
    return super.run(() => {
      this.hasCrossed = false;
      return change();
    });
  }

  override follow<T>(addition: () => Promise<T>): Promise<T> {
    return super.follow(addition).finally(() => {
      this.hasCrossed = true;
    });
  }
}

export const basketTurns = new BasketTurns();
