import { ConfigHelper } from '#/config/ConfigHelper';
import type { HttpResponse, TransportFailure } from '#/http/HttpTransport';
import {
  CODE_BUNDLE_HEADER,
  PLATFORM_HEADER,
  ReportingErrorCategories,
  ReportingErrorTypes,
  VERSION_HEADER,
} from '#/http/HybrisConstants';
import { redact } from '#/http/redact';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { TraceIDUtils } from './TraceIDUtils';

export type Outcome = HttpResponse | TransportFailure;

/** What a report reads of an error; an `ApiClientError` has only the details. */
interface ReportedError {
  readonly message: string;
  readonly errorType?: string;
  readonly reason?: string;
  readonly details?: { readonly statusCode?: number };
}

/** Builds the records for the timing service. Their keys, values and order are its wire format. */
export const PerformanceReportingHelper = {
  /** Nothing for a call that was refused or cancelled. */
  async getApiResponseTimeModel(outcome: Outcome) {
    const { config } = outcome;
    if (!config) return undefined;
    const duration = config.metadata ? Date.now() - config.metadata.requestStartTime : -1;
    return {
      reportingType: ReportingErrorCategories.TIME_REPORT,
      endPoint: redact(config.url || config.baseUrl),
      duration,
      httpCode: PerformanceReportingHelper.getStatusCode(outcome),
      ...(await PerformanceReportingHelper.fetchVersionModel()),
    };
  },

  async getCartAPIErrorModel(error: ReportedError, source: string) {
    const { message, ...others } = { ...error };
    return {
      exceptionType: ReportingErrorTypes.API_CART_FAILED_ERROR,
      reportingType: ReportingErrorCategories.API_REPORT,
      message: error.message,
      errorType: error.errorType ?? '',
      reason: error.reason ?? '',
      errorString: JSON.stringify(redact(others)),
      source,
      httpCode: error.details?.statusCode || '',
      ...(await PerformanceReportingHelper.fetchVersionModel()),
    };
  },

  getUIFailedToCartException: async (source: string) => ({
    exceptionType: ReportingErrorTypes.UI_CART_FAILED_ERROR,
    reportingType: ReportingErrorCategories.API_REPORT,
    message: `Cart Not found - UI ${source}`,
    source,
    reason: 'Cart must have been deleted',
    ...(await PerformanceReportingHelper.fetchVersionModel()),
  }),

  fetchVersionModel: async () => ({
    [VERSION_HEADER]: DeviceUtils.getAppVersionRaw(),
    [CODE_BUNDLE_HEADER]: DeviceUtils.codeBundleId(),
    [PLATFORM_HEADER]: DeviceUtils.getPlatformIdentity(),
    traceId: await PerformanceReportingHelper.fetchTraceId(),
    conceptName: ConfigHelper.getConceptName(),
    userLanguage: ConfigHelper.getLanguage(),
    userTerritory: ConfigHelper.getCountryCode(),
  }),

  fetchTraceId: (): Promise<string> => TraceIDUtils.getTraceId(),

  getStatusCode: (outcome: Outcome): number =>
    ('status' in outcome && outcome.status) || ('response' in outcome && outcome.response?.status) || 0,
};
