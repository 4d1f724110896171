import type { OutsideLink } from './OutsideLink';

type Waiting = Pick<OutsideLink, 'url' | 'extras'>;

let waiting: Waiting | undefined;

/** The newest link that came before the shop was open. */
export const waitingLink = {
  keep: (link: Waiting): void => {
    waiting = link;
  },
  peek: (): Waiting | undefined => waiting,
  take(): Waiting | undefined {
    const link = waiting;
    waiting = undefined;
    return link;
  },
};
