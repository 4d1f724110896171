import { firstLink } from '#/platform/device/firstLink';
import type { OutsideLink } from './OutsideLink';

type Waiting = Omit<OutsideLink, 'navigation'>;

let waiting: Waiting | undefined;
let isHeld = false;

/** The newest link that came before the shop was open, or while the app was away. */
export const waitingLink = {
  keep: (link: Waiting): void => {
    waiting = link;
    firstLink.next = link.url;
  },
  peek: (): Waiting | undefined => waiting,
  take(): Waiting | undefined {
    if (isHeld) return undefined;
    const link = waiting;
    waiting = undefined;
    return link;
  },

  /** Until the app is back, and has taken over what its siblings have changed: that closes every screen. */
  hold: (): void => {
    isHeld = true;
  },
  release: (): void => {
    isHeld = false;
  },
  isHeld: (): boolean => isHeld,
};
