import type { AnalyticsEvent } from '#/events/TrackingAction';
import { redact } from '#/http/redact';
import { logger } from '#/utils/logger';
import type { AnalyticsTracker } from './AnalyticsTracker';
import type { EventPayloads } from './EventPayloads';

export type EventTable = {
  readonly [Type in keyof EventPayloads]?: (payload: EventPayloads[Type], event: AnalyticsEvent) => unknown;
};

interface Description {
  /** What it does with each kind of event. Other kinds pass it by. */
  readonly events: EventTable;
  /** Without one the tracker is ready from the start. */
  readonly setUp?: () => unknown;
  /** Asked at each event. */
  readonly listens?: (isReady: boolean) => boolean;
  /** Logged with a failed event; without it failures pass in silence. */
  readonly failure?: string;
}

/** Makes a tracker of a table. What goes wrong with an event stays within it. */
export function tracker({ events, setUp, listens, failure }: Description): AnalyticsTracker {
  let isReady = !setUp;
  return {
    async initialize() {
      await setUp?.();
      isReady = true;
    },
    didInitializeSuccessfully: () => isReady,
    async trackEvent(event) {
      const handle = events[event.type as keyof EventPayloads];
      try {
        if (handle && (listens?.(isReady) ?? true)) await handle(event.payload as never, event);
      } catch (error) {
        if (failure) logger.error(redact({ message: failure, event, error }));
      }
    },
  };
}

/** What a row cannot do without. */
export function required<T>(value: T | undefined, eventName: string): T {
  if (!value) throw new Error(`Missing ${eventName} event payload`);
  return value;
}
