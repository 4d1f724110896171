import { localStore } from '../stores/localStore';

const key = '@firstLink';
/** A start that comes later is the shopper's own, maybe by another link: the restart has failed, or the system has ended it. */
const longestRestart = 60_000;

/** The link that a start opens. When the app restarts itself, the phone would hand out once more what has been opened. */
export const firstLink = {
  /** What still waits to be opened; null when nothing does any more. */
  next: undefined as string | null | undefined,

  /** Before the app restarts itself. */
  async keep(): Promise<void> {
    const { next } = firstLink;
    if (next !== undefined) await localStore.setItem(key, JSON.stringify({ next, keptAt: Date.now() }));
  },
  async read<Given>(given: () => Promise<Given>): Promise<Given | string | null> {
    const kept = await localStore.getItem(key);
    if (kept === null) return given();
    await localStore.removeItem(key);
    const { next, keptAt }: { next: string | null; keptAt: number } = JSON.parse(kept);
    if (Date.now() - keptAt > longestRestart) return given();
    firstLink.next = next;
    return next;
  },
};
