import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { QueryParams } from '#/http/HttpTransport';
import type { LoyaltyVersion } from './LoyaltyAnswer';

const pathParams = async (version?: LoyaltyVersion) => ({
  ...(await CommonService.getUserBasePathParams()),
  version,
});
const withAppId = (fields: QueryParams) => ({ appId: ConfigHelper.getAppId(), ...fields });

/** Requests for the repository: some calls want their fields in the query, others in the body. */
export const loyaltyCall = {
  query: async (fields: QueryParams = {}, version?: LoyaltyVersion) => ({
    pathParams: await pathParams(version),
    params: withAppId(fields),
  }),
  form: async (fields: QueryParams, version?: LoyaltyVersion) => ({
    pathParams: await pathParams(version),
    data: withAppId(fields),
  }),
  level: (version?: LoyaltyVersion) => ({ fields: version === 'v3' ? 'FULL' : 'DEFAULT' }),
};
