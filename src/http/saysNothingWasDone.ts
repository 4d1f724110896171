import { ApiClientError } from './ApiClientError';
import { isBreakdown } from './isBreakdown';

/** The call was turned away, by whomever. After any other failure it may have made its change all the same. */
export function saysNothingWasDone(error: unknown): boolean {
  const status = (error instanceof ApiClientError && error.details.statusCode) || 0;
  // A proxy that gave up waiting does not know what the backend has done.
  return status >= 400 && status < 500 && status !== 408 && !isBreakdown(error);
}
