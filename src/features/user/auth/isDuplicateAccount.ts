/*
 * Recognises the backend's refusal of an already registered uid; other errors give false.
 */
import { ApiClientError } from '#/http/ApiClientError';
import { HybrisErrorTypes } from '#/http/HybrisConstants';

export const isDuplicateAccount = (error: Error): boolean =>
  error instanceof ApiClientError && error.details.errorType === HybrisErrorTypes.DuplicateUidError;
