import type { AnalyticsEvent } from '#/events/TrackingAction';
import { logger } from '#/utils/logger';
import { withDeadline } from '#/utils/withDeadline';
import type { AnalyticsTracker } from './AnalyticsTracker';
import { loadTrackers } from './loadTrackers';

/** How long the first events wait for a vendor that is slow to start. */
const patience = 2000;

/** Nobody waits for it, and a failure stays with this one tracker. */
function send(event: AnalyticsEvent, tracker: AnalyticsTracker): void {
  tracker
    .trackEvent(event)
    .catch((error: unknown) => logger.warn(`A tracker lost the event ${event.type}`, error));
}

/** The trackers whose start failed. The next event tries them again. */
const failed = new Set<AnalyticsTracker>();

/** One that fails or hangs keeps no event from the others. */
async function setUp(tracker: AnalyticsTracker): Promise<void> {
  if (tracker.didInitializeSuccessfully()) return;
  const started = tracker.initialize();
  started.catch(() => failed.add(tracker));
  try {
    await withDeadline(started, patience);
  } catch (error) {
    logger.error('A tracker did not start', error);
  }
}

class EventService {
  private trackers: readonly AnalyticsTracker[] = [];
  private code?: Awaited<ReturnType<typeof loadTrackers>>;
  private running?: Promise<void>;
  private isReady = false;

  get didInitialize(): boolean {
    return this.isReady;
  }

  /** Whoever asks while the trackers start waits for that start. It fails when their code cannot be had. */
  initializeTrackers(): Promise<void> {
    this.running ??= this.start().finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  private async start(): Promise<void> {
    this.isReady = false;
    this.code = await loadTrackers();
    this.trackers = this.code.listedTrackers();
    await Promise.all(this.trackers.map(setUp));
    this.isReady = true;
  }

  trackEvent(event: AnalyticsEvent): void {
    for (const tracker of this.trackers) {
      if (failed.delete(tracker)) setUp(tracker);
      send(event, tracker);
    }
  }

  /** Impressions of the personalisation engine say themselves which services are to know of them. */
  trackMonetateEvent(event: AnalyticsEvent): void {
    if (!this.code) return;
    const { isGARequired, isCSRequired } = (event.payload ?? {}) as Record<string, unknown>;
    if (isGARequired === true) send(event, this.code.GoogleTagManagerService);
    if (isCSRequired === true) send(event, this.code.ContentSquareAnalyticsService);
  }
}

export const AnalyticsService = new EventService();
