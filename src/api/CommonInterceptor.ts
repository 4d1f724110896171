import { AnalyticsActions } from '#/events/AnalyticsActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { RequestRecord } from '#/http/HttpTransport';
import { logger } from '#/utils/logger';
import { type Outcome, PerformanceReportingHelper } from './PerformanceReportingHelper';

/** The base of the interceptors whose calls are timed. */
export abstract class CommonInterceptor {
  addDurationMetaData(request: RequestRecord): RequestRecord {
    request.metadata = { requestStartTime: Date.now() };
    return request;
  }

  /** Reports how long a call took. A failing report is no reason for the call to fail. */
  async trackRequestDuration(outcome: Outcome): Promise<void> {
    try {
      const report = await PerformanceReportingHelper.getApiResponseTimeModel(outcome);
      if (report)
        StoreProviderService.getStore()?.dispatch({ ...AnalyticsActions.trackApiResponseTime(report) });
    } catch (error) {
      logger.warn('No time report', error);
    }
  }
}
