import { localStore } from '../stores/localStore';

const key = '@firstLink';

/** The link that a start opens. When the app restarts itself, the phone would hand out once more what has been opened. */
export const firstLink = {
  /** What still waits to be opened; null when nothing does any more. */
  next: undefined as string | null | undefined,

  /** Before the app restarts itself. */
  async keep(): Promise<void> {
    if (firstLink.next !== undefined) await localStore.setItem(key, JSON.stringify(firstLink.next));
  },
  async read(given: () => Promise<string | null>): Promise<string | null> {
    const kept = await localStore.getItem(key);
    if (kept === null) return given();
    await localStore.removeItem(key);
    const next: string | null = JSON.parse(kept);
    firstLink.next = next;
    return next;
  },
};
