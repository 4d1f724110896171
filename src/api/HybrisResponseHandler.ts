import type { ResponseHandler } from '#/http/ApiClient';
import { ApiClientError, type BackendError } from '#/http/ApiClientError';
import { backendErrors } from '#/http/backendErrors';
import { HttpStatusCode } from '#/http/HttpConstants';
import { HybrisIgnoreErrorTypes } from '#/http/HybrisConstants';
import { redact } from '#/http/redact';
import { logger } from '#/utils/logger';
import { HybrisUtils } from './HybrisUtils';

function userText({ message, type = '' }: BackendError, { details }: ApiClientError): string {
  const isInternal =
    details.statusCode === HttpStatusCode.BadRequest && HybrisIgnoreErrorTypes.includes(type);
  if (isInternal) return HybrisUtils.apiErrorMessage('');
  return (message && HybrisUtils.apiErrorMessage(message)) || details.message || '';
}

/** Turns the first error that the commerce backend names into the error's text and type. */
export const HybrisResponseHandler: ResponseHandler = {
  success: (result) => result,
  error(error) {
    if (!(error instanceof ApiClientError)) return error;
    const errors = backendErrors(error.details.original);
    const [first] = errors;
    if (!first) return error;
    const { statusCode, description, original } = error.details;
    const message = userText(first, error);
    const mapped = new ApiClientError(message, {
      statusCode,
      message,
      description,
      errors,
      original,
      errorType: first.type,
    });
    logger.warn(`Hybris API Client error: ${JSON.stringify(JSON.stringify(redact(mapped)))}`);
    return mapped;
  },
};
