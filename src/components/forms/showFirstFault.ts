import { announce } from '#/platform/device/announce';
import type { Fault } from './FormHandle';
import { formScrollers } from './formScrollers';

/** The uppermost field with a message comes into sight, ready to be typed into, and the message is said. Hidden ones have no height. */
function showFirst(faults: Iterable<Fault>): void {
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

let refused = new Set<Fault>();

/** Forms that are refused in one go, such as a card's and that of its address, show one fault together. */
export function showFirstFault(faults: Iterable<Fault>): void {
  for (const fault of faults) refused.add(fault);
  queueMicrotask(() => {
    const all = refused;
    refused = new Set();
    showFirst(all);
  });
}
