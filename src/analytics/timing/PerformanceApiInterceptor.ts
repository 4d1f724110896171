/*
 * Prepares requests for the timing service: it refuses them while offline and otherwise stamps
 * them with the app's version, bundle, platform and trace ID.
 */
import { TraceIDUtils } from '#/api/TraceIDUtils';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { Interceptor } from '#/http/ApiClient';
import { TransportFailure } from '#/http/HttpTransport';
import { CONTENT_TYPE_HEADER, ContentTypeHeader } from '#/http/HybrisConstants';
import { DeviceUtils } from '#/storage/DeviceUtils';

const TIME_VERSION_HEADER = 'X_Tvg_Oattr_Ver';
const TIME_CODEPUSH_HEADER = 'X_Tvg_Oattr_Code';
const TIME_PLATFORM_HEADER = 'X_Tvg_Oattr_Type';
const TIME_TRACE_ID_HEADER = 'X-Trace-ID';

/** It times nothing: a report would call for the next. */
export const PerformanceApiInterceptor: Interceptor = {
  request: () => async (request) => {
    // Checked before the trace ID is fetched, so an offline request fails at once.
    if (!StoreProviderService.isNetworkConnected()) throw new TransportFailure();
    const version = DeviceUtils.getAppVersionRaw();
    // Headers already set are kept unless they share a name with these, which win. Without a
    // version its header is left out rather than sent empty.
    request.headers = {
      ...request.headers,
      [CONTENT_TYPE_HEADER]: ContentTypeHeader.json,
      ...(version && { [TIME_VERSION_HEADER]: version }),
      [TIME_CODEPUSH_HEADER]: DeviceUtils.codeBundleId(),
      [TIME_PLATFORM_HEADER]: DeviceUtils.getPlatformIdentity(),
      [TIME_TRACE_ID_HEADER]: await TraceIDUtils.getTraceId(),
    };
    return request;
  },
  response: () => ({}),
};
