import { ConfigHelper } from '#/config/ConfigHelper';
import { ApiClient, type Interceptor } from '#/http/ApiClient';

/** Holds the client of an outside service. Read it anew for each call: a downloaded configuration can move it. */
export function serviceClient(
  service: Parameters<typeof ConfigHelper.getServiceAddress>[0],
  basePath: string,
  interceptor?: Interceptor,
) {
  let client: ApiClient | undefined;
  return {
    get instance(): ApiClient {
      const baseUrl = ConfigHelper.getServiceAddress(service) + basePath;
      if (client?.getBaseUrl() !== baseUrl) client = new ApiClient({ baseUrl, interceptor });
      return client;
    },
  };
}
