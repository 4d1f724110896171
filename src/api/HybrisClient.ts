import { ApiClient } from '#/http/ApiClient';
import type { AuthHelper } from '#/http/AuthHelper';
import { buildSettings } from '#/platform/settings/buildSettings';
import { HybrisApiInterceptor } from './HybrisApiInterceptor';
import { HybrisResponseHandler } from './HybrisResponseHandler';

const interceptor = new HybrisApiInterceptor();

let current: ApiClient | undefined;
let authHelper: AuthHelper | undefined;

function clientFor(url: string | undefined): ApiClient {
  const client = new ApiClient({
    baseUrl: url || `${buildSettings.API_BASE_URL ?? ''}/torvaneshopscommercews`,
    responseHandler: HybrisResponseHandler,
    interceptor,
  });
  client.setAuthHelper(authHelper);
  return client;
}

/** Holds the commerce client. Read it anew for each call: every boot replaces it. */
export const HybrisClient = {
  get instance(): ApiClient {
    return current ?? HybrisClient.initialize();
  },
  set instance(client: ApiClient) {
    current = client;
  },
  /** Points the calls at the build's own backend. */
  initialize(): ApiClient {
    current = clientFor(undefined);
    return current;
  },
  updateClient(url: string | undefined): void {
    current = clientFor(url);
  },
  /** Serves this client and every later one. Makes no client, so a wrong address shows only when a call is made. */
  setAuthHelper(helper: AuthHelper): void {
    authHelper = helper;
    current?.setAuthHelper(helper);
  },
};
