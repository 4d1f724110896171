import { lateCode } from '#/platform/device/lateCode';
import { withDeadline } from './withDeadline';

/** A piece of code that the launch screen does not need. */
export interface Late<T> {
  /** The piece if it is here; on a phone it always is. */
  now(): T | undefined;
  /** Fails when the piece cannot be had; the next call tries again. */
  load(): Promise<T>;
}

/** A download that takes longer goes on, and serves the next try. */
const patience = 45_000;

/** `late(() => import('./file'))`. The piece counts as here only with those that it `needs`. */
export function late<T>(importIt: () => Promise<T>, ...needs: readonly Late<unknown>[]): Late<T> {
  let code: T | undefined;
  const now = () => {
    code ??= lateCode.atOnce(importIt);
    return code;
  };
  const fetchAll = async () => {
    [code] = await Promise.all([lateCode.fetch(importIt), ...needs.map((other) => other.load())]);
    return code;
  };
  return { now, load: async () => now() ?? withDeadline(fetchAll(), patience) };
}
