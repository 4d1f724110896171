import { ApiClientError } from './ApiClientError';
import { backendErrors } from './backendErrors';
import { HttpStatusCode } from './HttpConstants';
import { HybrisIgnoreErrorTypes } from './HybrisConstants';

/** The backend broke down over the call. Whether it was done by then is open. */
export function isBreakdown(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode, original } = error.details;
  const [first] = backendErrors(original);
  return statusCode === HttpStatusCode.BadRequest && HybrisIgnoreErrorTypes.includes(first?.type ?? '');
}
