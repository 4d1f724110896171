import { announce } from '#/platform/device/announce';
import type { Fault } from './FormHandle';
import { formScrollers } from './formScrollers';

/** The uppermost field with a message comes into sight, ready to be typed into, and the message is said. Hidden ones have no height. */
export function showFirstFault(faults: Iterable<Fault>): void {
  const waiting = [...faults].filter(({ field }) => field.current);
  let first: { readonly fault: Fault; readonly top: number } | undefined;
  for (const fault of waiting)
    fault.field.current?.measureInWindow((_x, top, _width, height) => {
      if (height > 0 && (!first || top < first.top)) first = { fault, top };
      if (fault !== waiting.at(-1) || !first) return;
      formScrollers.bringIntoSight(first.fault.field.current);
      first.fault.input?.current?.focus();
      announce(first.fault.message);
    });
}
