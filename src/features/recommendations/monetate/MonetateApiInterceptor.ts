/*
 * Guards and times the calls of the client it is given to. Going out, a request is stopped when
 * there is no network or marked for timing; coming back, its duration is tracked whether it
 * succeeded or failed.
 */
import { CommonInterceptor } from '#/api/CommonInterceptor';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { Interceptor } from '#/http/ApiClient';
import { type HttpResponse, type RequestRecord, TransportFailure } from '#/http/HttpTransport';

/** Sends nothing while the phone is offline, and reports how long a call took. */
export class MonetateApiInterceptor extends CommonInterceptor implements Interceptor {
  request =
    () =>
    (request: RequestRecord): RequestRecord => {
      if (!StoreProviderService.isNetworkConnected()) throw new TransportFailure();
      return this.addDurationMetaData(request);
    };

  response = () => ({
    success: async (response: HttpResponse): Promise<HttpResponse> => {
      await this.trackRequestDuration(response);
      return response;
    },
    failure: async (failure: TransportFailure): Promise<HttpResponse> => {
      await this.trackRequestDuration(failure);
      // Thrown again so that the caller still sees the failure; otherwise the call would seem to
      // succeed without a response.
      throw failure;
    },
  });
}
