import type { ResponseHandler } from '#/http/ApiClient';
import { ApiClientError, type BackendError } from '#/http/ApiClientError';
import { backendErrors } from '#/http/backendErrors';
import { HttpStatusCode } from '#/http/HttpConstants';
import { HybrisErrorTypes } from '#/http/HybrisConstants';
import { isBreakdown } from '#/http/isBreakdown';
import { redact } from '#/http/redact';
import { technical } from '#/http/technicalTexts';
import { logger } from '#/utils/logger';
import { HybrisUtils } from './HybrisUtils';

/** Refusals are written for shoppers. What comes of a lost sign-in, a lost basket or a broken backend is not. */
const isForShoppers = ({ type, reason }: BackendError, status = 0): boolean =>
  status !== HttpStatusCode.Unauthorized &&
  status < HttpStatusCode.InternalServerError &&
  !(type === HybrisErrorTypes.CartError && reason === HybrisErrorTypes.CartNotFound);

function userText(error: BackendError, failure: ApiClientError): string {
  const { details } = failure;
  const { message } = error;
  if (isBreakdown(failure)) return HybrisUtils.apiErrorMessage('');
  if (!message) return details.message ?? '';
  const text = HybrisUtils.apiErrorMessage(message);
  return text === message && !isForShoppers(error, details.statusCode) ? technical(text) : text;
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
