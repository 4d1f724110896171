import { ApiClientError } from './ApiClientError';
import { backendErrors } from './backendErrors';
import { HttpStatusCode } from './HttpConstants';

/** The backend itself said no. A gateway or a firewall that turns a call away has not looked at what was asked. */
export function isBackendsNo(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode = 0, original } = error.details;
  const isRefusal = statusCode >= 400 && statusCode < 500 && statusCode !== HttpStatusCode.TooManyRequests;
  return isRefusal && backendErrors(original).length > 0;
}
