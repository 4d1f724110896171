import { serviceClient } from '#/api/serviceClient';
import { ConfigHelper } from '#/config/ConfigHelper';
import { tracker } from '../tracker';
import { PerformanceApiInterceptor } from './PerformanceApiInterceptor';

/** One path for all storefronts. */
const PerformanceAPIClient = serviceClient('timing', '/ae/en/', PerformanceApiInterceptor);

const send = (report?: object) =>
  report && PerformanceAPIClient.instance.post('', report, undefined, { apiName: '', timeout: 10_000 });

/** Hands the timing service, where there is one, how long calls took and which baskets failed. */
export const PerformanceReportingService = tracker({
  listens: () => ConfigHelper.getServiceAddress('timing') !== '',
  events: { TrackAPIResponseDuration: send, TrackInternalAPIError: send },
});
