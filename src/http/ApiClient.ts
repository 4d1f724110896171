import { StringUtils } from '#/utils/StringUtils';
import { ApiClientError } from './ApiClientError';
import type { AuthHelper } from './AuthHelper';
import { DefaultResponseHandler } from './DefaultResponseHandler';
import { DEFAULT_ERROR_MESSAGE, type HttpMethod } from './HttpConstants';
import {
  type CallOptions,
  type Cancellation,
  type HttpResponse,
  HttpTransport,
  type QueryParams,
  type RequestRecord,
  type TransportFailure,
  type TransportSteps,
} from './HttpTransport';

export interface Interceptor {
  request(client: ApiClient): NonNullable<TransportSteps['request']>;
  response(client: ApiClient): Pick<TransportSteps, 'success' | 'failure'>;
}

/** Runs after the default handler, on what that one gave. */
export interface ResponseHandler {
  success(result: unknown): unknown;
  error(error: unknown): unknown;
}

export interface ApiClientOptions {
  readonly baseUrl: string;
  readonly interceptor?: Interceptor;
  readonly responseHandler?: ResponseHandler;
  readonly useDefaultHandler?: boolean;
}

/** Android itself would wait for ever, and with one lost call all that wait for the same new token. */
const longestCall = 60_000;

function cancelAfter(timeout: number): Cancellation {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  return { signal: controller.signal, text: `Timeout of ${timeout}ms.`, stop: () => clearTimeout(timer) };
}

const armed = (options: CallOptions): Pick<RequestRecord, 'options' | 'cancellation'> => ({
  options,
  cancellation: cancelAfter(options.timeout && options.timeout > 0 ? options.timeout : longestCall),
});

const isEmpty = (result: unknown): boolean =>
  typeof result === 'object' && result !== null
    ? Object.keys(result).length === 0
    : typeof result !== 'string' || !result;

/** Any other text may be a service's yes. */
const isWebPage = ({ data, headers }: HttpResponse): boolean =>
  typeof data === 'string' && (/^\s*</.test(data) || (!!data && /html/i.test(headers['content-type'])));

/** One outside service. A call gives the answer's body (the whole response when that is empty) or fails with an `ApiClientError`. */
export class ApiClient {
  /** Sends a request record, also once more, through the interceptor's steps. */
  readonly transport: HttpTransport;
  private readonly defaultHandler?: DefaultResponseHandler;
  private authHelper?: AuthHelper;

  constructor(private readonly settings: ApiClientOptions) {
    const { baseUrl, interceptor, useDefaultHandler = true } = settings;
    if (!StringUtils.isValidUrl(baseUrl)) throw new Error('Base url is not valid');
    this.transport = new HttpTransport(
      baseUrl,
      interceptor && { request: interceptor.request(this), ...interceptor.response(this) },
    );
    if (useDefaultHandler) this.defaultHandler = new DefaultResponseHandler();
  }

  get<T = unknown>(url: string, params?: QueryParams, options?: CallOptions): Promise<T> {
    return this.perform(this.getRequestObject(url, params, undefined, options, 'GET'));
  }

  delete<T = unknown>(url: string, params?: QueryParams, options?: CallOptions): Promise<T> {
    return this.perform(this.getRequestObject(url, params, undefined, options, 'DELETE'));
  }

  post<T = unknown>(url: string, body?: unknown, params?: QueryParams, options?: CallOptions): Promise<T> {
    return this.perform(this.getRequestObject(url, params, body, options, 'POST'));
  }

  put<T = unknown>(url: string, body?: unknown, params?: QueryParams, options?: CallOptions): Promise<T> {
    return this.perform(this.getRequestObject(url, params, body, options, 'PUT'));
  }

  patch<T = unknown>(url: string, body?: unknown, params?: QueryParams, options?: CallOptions): Promise<T> {
    return this.perform(this.getRequestObject(url, params, body, options, 'PATCH'));
  }

  /** For calls with headers of their own. */
  request<T = unknown>(config: RequestRecord, options: CallOptions = { apiName: '' }): Promise<T> {
    return this.perform({ ...config, ...armed(options) });
  }

  getRequestObject(
    url: string,
    params: QueryParams = {},
    data: unknown,
    options: CallOptions = { apiName: '' },
    method: HttpMethod,
  ): RequestRecord {
    const hasBody = method !== 'GET' && method !== 'DELETE';
    return { method, url, params, ...(hasBody && { data }), ...armed(options) };
  }

  handleSuccess(response: HttpResponse): unknown {
    const { responseHandler } = this.settings;
    const body = this.defaultHandler ? this.defaultHandler.success(response) : response;
    const result = responseHandler ? responseHandler.success(body) : body;
    return isEmpty(result) ? response : result;
  }

  handleError(failure: TransportFailure): unknown {
    const { responseHandler } = this.settings;
    const error = this.defaultHandler ? this.defaultHandler.error(failure) : failure;
    return responseHandler ? responseHandler.error(error) : error;
  }

  getBaseUrl = (): string => this.settings.baseUrl;
  getInterceptor = (): Interceptor | undefined => this.settings.interceptor;
  getAuthHelper = (): AuthHelper | undefined => this.authHelper;
  setAuthHelper(helper: AuthHelper | undefined): void {
    this.authHelper = helper;
  }

  private async perform<T>(request: RequestRecord): Promise<T> {
    let response: HttpResponse;
    try {
      response = await this.transport.send(request);
    } catch (failure) {
      throw this.handleError(failure as TransportFailure);
    } finally {
      request.cancellation?.stop();
    }
    const result = this.handleSuccess(response);
    if (request.options?.refusesWebPages && isWebPage(response))
      throw new ApiClientError(DEFAULT_ERROR_MESSAGE, { message: DEFAULT_ERROR_MESSAGE });
    return result as T;
  }
}
