import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { QueryParams } from '#/http/HttpTransport';
import type { CartIds } from './CartRequests';

/** What every call about a basket is made of, read afresh: who asks and where, the basket, and the app's id. */
export const cartCall = async <Path extends object = object>(
  { cartId, guid }: CartIds,
  params: QueryParams = {},
  path?: Path,
) => ({
  pathParams: { ...(await CommonService.getUserBasePathParams()), cartId, guid, ...(path as Path) },
  params: { appId: ConfigHelper.getAppId(), ...params },
});
