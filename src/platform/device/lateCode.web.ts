import type { lateCode as onPhones } from './lateCode';

let shared: Promise<unknown> | undefined;

/** What several pieces use is one script, which the build only names in the page (`scripts/browserBuild.ts`). */
function fetchShared(): Promise<unknown> {
  const src = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  if (!src) return Promise.resolve();
  return new Promise((onload, reject) => {
    const onerror = () => reject(new Error(`${src} could not be loaded`));
    document.head.append(Object.assign(document.createElement('script'), { src, onload, onerror }));
  });
}

/** Comes when the app has nothing else to do, or after a second of being busy. Safari does not tell. */
const idleMoment = () =>
  new Promise((resolve) =>
    typeof requestIdleCallback === 'function'
      ? requestIdleCallback(resolve, { timeout: 1000 })
      : setTimeout(resolve, 50),
  );

/** A browser fetches each piece as a script of its own. */
export const lateCode: typeof onPhones = {
  atOnce: () => undefined,

  async fetch(importIt) {
    shared ??= fetchShared().catch((error) => {
      shared = undefined;
      throw error;
    });
    await shared;
    return importIt();
  },

  /** One after the other, so that the line stays free for the shopper. One that fails is fetched when it is wanted. */
  async fetchWhileIdle(pieces) {
    for (const piece of pieces) {
      await idleMoment();
      await piece.load().catch(() => undefined);
    }
  },
};
