import { ConfigHelper } from '#/config/ConfigHelper';
import { logger } from '#/utils/logger';
import { QueueState } from './QueueState';
import { waitingRoom } from './waitingRoom';

export type QueueCallback = (state: QueueState, queueToken?: string) => void;

/** The latest caller's: every outcome goes to it. */
let callback: QueueCallback | undefined;
let stopListening = () => {};

/** Lets shoppers wait their turn before busy pages open. */
export const QueueItService = {
  isWaitingRoomEnabled: () => ConfigHelper.shouldShowQueueItVirtualWaitingRoom(),
  urlsToMatch: () => ConfigHelper.getQueuePages(),
  queueConfiguration: () => ConfigHelper.getQueueItConfiguration(),

  /** Tells the caller how it goes on; everything but `In` lets the page open. */
  tryEnqueue(page: string | undefined, onState?: QueueCallback): void {
    const isGuarded =
      QueueItService.isWaitingRoomEnabled() === true &&
      !!page &&
      QueueItService.urlsToMatch().some((fragment) => page.includes(fragment));
    if (!isGuarded) {
      onState?.(QueueState.NotRequired);
      return;
    }
    callback = onState;
    void QueueItService.enqueue();
  },

  async enqueue(): Promise<string | undefined> {
    const stop = QueueItService.listenQueueEvents();
    try {
      const { state, queueToken } = await waitingRoom.run(QueueItService.queueConfiguration());
      if (state === 'Passed') {
        logger.info('queue-it user got his turn');
        callback?.(QueueState.Pass, queueToken);
      } else if (state === 'Disabled' || state === 'Unavailable') callback?.(QueueState.Unavailable);
      return queueToken;
    } catch (error) {
      logger.info('queue-it error: ', error);
      callback?.(QueueState.Unavailable);
      return undefined;
    } finally {
      stop();
    }
  },

  /** Replaces the listeners of an earlier run, so that one event is told once. Gives the call that removes them. */
  listenQueueEvents(): () => void {
    stopListening();
    const removers = [
      waitingRoom.once('openingQueueView', () => {
        logger.info('queue-it opening the queue view');
        callback?.(QueueState.In);
      }),
      waitingRoom.once('userExited', () => {
        logger.info('queue-it exiting the queue view');
        callback?.(QueueState.Exit);
      }),
    ];
    stopListening = () => {
      for (const remove of removers) remove();
    };
    return stopListening;
  },
};
