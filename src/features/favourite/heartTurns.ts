import { ShopperTurns } from '../ShopperTurns';

/** "Remove all" and the reading of the list wait for every heart. */
const all = new ShopperTurns();

/** The changes of one product's heart follow one another, and an earlier "Remove all". Other hearts go their own way. */
class HeartTurns extends ShopperTurns {
  override async take(): Promise<() => void> {
    const letNextGo = await all.take();
    const turn = super.take();
    letNextGo();
    return turn;
  }
}

const hearts = new Map<string, HeartTurns>();

const afterHearts =
  <T>(work: () => Promise<T>) =>
  async (): Promise<T> => {
    await Promise.all([...hearts.values()].map((heart) => heart.read(async () => {})));
    return work();
  };

export const heartTurns = {
  of(productId: string): HeartTurns {
    const heart = hearts.get(productId) ?? new HeartTurns();
    hearts.set(productId, heart);
    return heart;
  },
  changeAll: <T>(change: () => Promise<T>) => all.run(afterHearts(change)),
  read: <T>(ask: () => Promise<T>) => all.read(afterHearts(ask)),
};
