import { ConfigHelper } from '#/config/ConfigHelper';
import { CommonService } from './CommonService';

const callBelow =
  <Base extends object>(base: () => Promise<Base>) =>
  async <Params extends object = object, Path extends object = object>(params?: Params, path?: Path) => ({
    pathParams: { ...(await base()), ...(path as Path) },
    params: { appId: ConfigHelper.getAppId(), ...(params as Params) },
  });

/** What a call to the commerce backend is made of, read afresh: site and language in its path, the app's id in its query. */
export const siteCall = callBelow(() => CommonService.getBasePathParams());

/** The same below the address of whoever shops. */
export const userCall = callBelow(() => CommonService.getUserBasePathParams());

/** For the endpoints that want those fields in the body. */
export const inBody = <Path, Params>({ pathParams, params }: { pathParams: Path; params: Params }) => ({
  pathParams,
  data: params,
});
