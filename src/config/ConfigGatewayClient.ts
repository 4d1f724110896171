import { ApiClient } from '#/http/ApiClient';
import { ConfigGatewayResponseHandler } from './ConfigGatewayResponseHandler';
import { contentOrigin } from './deployment';

/** Every request carries a whole address, so the base is never used. */
export const ConfigGatewayClient = new ApiClient({
  baseUrl: contentOrigin,
  responseHandler: ConfigGatewayResponseHandler,
});
