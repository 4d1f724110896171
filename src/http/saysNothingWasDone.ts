import { ApiClientError } from './ApiClientError';

/** The backend said no. After any other failure it may have made the change all the same. */
export function saysNothingWasDone(error: unknown): boolean {
  const status = (error instanceof ApiClientError && error.details.statusCode) || 0;
  return status >= 400 && status < 500;
}
