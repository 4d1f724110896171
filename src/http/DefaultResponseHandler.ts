import { AnalyticsActions } from '#/events/AnalyticsActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { TrackingAction } from '#/events/TrackingAction';
import { raiseStateChanged } from '#/storage/stateChangedFlag';
import { logger } from '#/utils/logger';
import { ApiClientError } from './ApiClientError';
import { backendErrors } from './backendErrors';
import { DEFAULT_ERROR_MESSAGE, HttpStatusCode } from './HttpConstants';
import type { CallOptions, HttpResponse, TransportFailure } from './HttpTransport';
import { HybrisApiNames } from './HybrisApiNames';
import { HybrisErrorTypes, TRACE_ID_HEADER } from './HybrisConstants';
import { noConnectionText } from './noConnectionText';
import { redact } from './redact';
import { stateChangingCalls } from './stateChangingCalls';

/** A wrong password is no fault to report. */
const signInNames: readonly string[] = [
  HybrisApiNames.users.login,
  HybrisApiNames.users.loginWithFacebook,
  HybrisApiNames.users.guestLogin,
];

const safeText = (record: unknown): string => JSON.stringify(redact(record));
const dispatch = (action: TrackingAction) => StoreProviderService.getStore()?.dispatch({ ...action });

/** Unwraps answers, turns failures into `ApiClientError` and reports them. */
export class DefaultResponseHandler {
  success(response: HttpResponse): unknown {
    this.updateAppStateChanged(response.config.options);
    const { data, status } = response;
    if (data) {
      if (!this.isJsonResponse(response)) logger.warn('Response is not a JSON. ', redact(data));
      return data;
    }
    if (status !== HttpStatusCode.NoContent) logger.warn('Empty response body. Response: ', redact(response));
    return {};
  }

  error(failure: TransportFailure): ApiClientError {
    logger.warn(`API error. Content: ${safeText(failure)}`);
    const { response } = failure;
    if (!response) {
      logger.warn(`No response in error. Error: ${safeText(failure)}`);
      if (!StoreProviderService.isNetworkConnected()) {
        const message = this.netInfoErrorMessage();
        return new ApiClientError(message, { message, statusCode: HttpStatusCode.ServiceUnavailable });
      }
      return this.tracked(
        new ApiClientError(DEFAULT_ERROR_MESSAGE, { message: DEFAULT_ERROR_MESSAGE }),
        failure,
      );
    }
    if (!this.isJsonResponse(response)) {
      logger.warn(`Response is not a JSON. Response content: ${safeText(response)}`);
      this.trackError(
        new ApiClientError('Response is not a JSON. Response content', { message: DEFAULT_ERROR_MESSAGE }),
        failure,
      );
    }
    const { data, status } = response;
    const details = {
      statusCode: status,
      message: DEFAULT_ERROR_MESSAGE,
      description: data ? JSON.stringify(data) : '',
      errors: [],
      original: data,
    };
    return this.tracked(new ApiClientError(DEFAULT_ERROR_MESSAGE, details), failure);
  }

  isJsonResponse({ headers, data }: HttpResponse): boolean {
    const isJson = headers['content-type']?.includes('application/json') ?? false;
    return isJson && typeof data === 'object' && data !== null;
  }

  /** Never changes the outcome of the call. */
  trackError(error: ApiClientError, failure: TransportFailure): void {
    try {
      this.recordApiErrorInPostHog(failure, error);
      const { response, config } = failure;
      if (this.isNoNeedTrack(failure) && response?.status === HttpStatusCode.BadRequest) return;
      const endPoint =
        config?.options?.apiName || redact(config?.url.replace(config.baseUrl ?? '', '')) || 'no url';
      const traceId = config?.headers?.[TRACE_ID_HEADER] ?? '';
      const errorCode = response ? String(response.status) : 'no error code';
      for (const { type, subject } of backendErrors(error.details.original))
        dispatch(
          type === HybrisErrorTypes.InsufficientStockError
            ? AnalyticsActions.trackProductOutOfStock({
                productCode: subject,
                eventName: 'pdp_add_cart_low_qty',
              })
            : AnalyticsActions.trackApiError(
                this.transformApiErrorIntoAnalyticsData(endPoint, traceId, errorCode, type),
              ),
        );
    } catch {
      // Tracking is no reason for a call to end otherwise.
    }
  }

  recordApiErrorInPostHog(failure: TransportFailure, error: ApiClientError): void {
    dispatch(AnalyticsActions.trackAPIErrors(this.getPostHogErrorObject(failure, error)));
  }

  getPostHogErrorObject = (failure: TransportFailure, error: ApiClientError) => ({
    apiError: redact(failure),
    apiClientError: error,
  });

  transformApiErrorIntoAnalyticsData = (
    endPoint: string,
    traceId: string,
    errorCode: string,
    message?: string,
  ) => ({ endPoint, errorCode, traceId, message });

  isNoNeedTrack = ({ config }: TransportFailure): boolean =>
    signInNames.includes(config?.options?.apiName ?? '');

  updateAppStateChanged(options?: CallOptions): void {
    if (this.isNeededAppStateUpdate(options?.apiName ?? ''))
      raiseStateChanged().catch((error) => logger.warn('State-changed flag not raised', error));
  }

  isNeededAppStateUpdate = (apiName: string): boolean => stateChangingCalls.has(apiName);

  netInfoErrorMessage = noConnectionText;

  private tracked(error: ApiClientError, failure: TransportFailure): ApiClientError {
    this.trackError(error, failure);
    return error;
  }
}
