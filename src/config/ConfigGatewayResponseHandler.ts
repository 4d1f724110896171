import { ApiClientError, type BackendError } from '#/http/ApiClientError';
import { logger } from '#/utils/logger';
import { asList, own } from './configValues';

/** Says what the server said, where it said something. */
export const ConfigGatewayResponseHandler = {
  success: (result: unknown): unknown => result,

  error(error: unknown): unknown {
    if (!(error instanceof ApiClientError)) return error;
    const { statusCode, description, original } = error.details;
    const errors = asList<BackendError>(own(original, 'errors'));
    if (errors.length === 0) return error;
    const message = errors[0]?.message || error.message;
    const errorType = errors[0]?.type;
    const told = new ApiClientError(message, {
      statusCode,
      message,
      description,
      errors,
      original,
      errorType,
    });
    logger.warn(told.toString());
    return told;
  },
};
