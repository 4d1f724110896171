import { type RefObject, useLayoutEffect } from 'react';

/** The frame's window when the app may reach into it: only for pages of its own origin. */
export function reachable(frame: HTMLIFrameElement | null): (Window & typeof globalThis) | undefined {
  try {
    const inner = frame?.contentWindow as (Window & typeof globalThis) | null | undefined;
    return inner?.document ? inner : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Takes a frame's pages out of the tab's history when the frame goes. Each after its first is an entry there, and
 * Chrome keeps them: as many presses of Back would do nothing.
 */
export function useFrameHistory(frame: RefObject<HTMLIFrameElement | null>): void {
  useLayoutEffect(() => {
    const element = frame.current;
    return () => {
      const pagesBefore = reachable(element)?.navigation?.currentEntry?.index ?? 0;
      const { length } = history;
      // Firefox has forgotten them by then.
      if (pagesBefore > 0) setTimeout(() => history.length === length && history.go(-pagesBefore));
    };
  }, [frame]);
}
