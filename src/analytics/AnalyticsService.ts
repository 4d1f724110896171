import type { AnalyticsEvent } from '#/events/TrackingAction';
import { RecommendationsService } from '#/features/recommendations/RecommendationsService';
import { logger } from '#/utils/logger';
import type { AnalyticsTracker } from './AnalyticsTracker';
import { RecordingTracker } from './RecordingTracker';

/** Who is asked to receive the app's events, in this order. */
const available: readonly AnalyticsTracker[] = [RecordingTracker];

type Receiver = Pick<AnalyticsTracker, 'trackEvent'>;

/** Nobody waits for it, and a failure stays with this one tracker. */
function send(event: AnalyticsEvent, tracker: Receiver): void {
  tracker
    .trackEvent(event)
    .catch((error: unknown) => logger.warn(`A tracker lost the event ${event.type}`, error));
}

class EventService {
  private trackers: Receiver[] = [];
  private running?: Promise<void>;
  private isReady = false;

  get didInitialize(): boolean {
    return this.isReady;
  }

  /** Whoever asks while the trackers start waits for that start. */
  initializeTrackers(): Promise<void> {
    this.running ??= this.start().finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  private async start(): Promise<void> {
    this.isReady = false;
    this.trackers = [];
    for (const tracker of available) {
      if (!tracker.didInitializeSuccessfully()) await tracker.initialize();
      this.trackers.push(tracker);
    }
    if (!RecommendationsService.didInitialize) await RecommendationsService.initializeEngine();
    // The engine is chosen anew once the country is known, and only that one has its configuration.
    this.trackers.push({ trackEvent: (event) => RecommendationsService.engine.trackEvent(event) });
    this.isReady = true;
  }

  trackEvent(event: AnalyticsEvent): void {
    for (const tracker of this.trackers) send(event, tracker);
  }

  /** Impressions of the personalisation engine say themselves which services are to know of them. */
  trackMonetateEvent(event: AnalyticsEvent): void {
    const { isGARequired, isCSRequired } = (event.payload ?? {}) as Record<string, unknown>;
    if (isGARequired === true || isCSRequired === true) send(event, RecordingTracker);
  }
}

export const AnalyticsService = new EventService();
