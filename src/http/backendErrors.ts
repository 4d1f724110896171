import type { BackendError } from './ApiClientError';

/** What the commerce backend lists in the body of a failed answer. */
export function backendErrors(body: unknown): readonly BackendError[] {
  const isRecord = typeof body === 'object' && body !== null;
  return isRecord && 'errors' in body && Array.isArray(body.errors) ? body.errors : [];
}
