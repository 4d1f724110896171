import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { logger } from '#/utils/logger';
import { every, request, watcher } from '../workflow';
import { HomeActions as A } from './HomeActions';

/** Fetches what the shop's editors fill, and the trace id. */
export const watchGetCMSPageData = watcher(
  every(
    A.getTraceId,
    request(
      () => HybrisAuthenticationService.fetchTraceId(),
      () => [],
      (error) => [() => logger.error('Failed to fetch Trace ID', error)],
    ),
  ),
);
