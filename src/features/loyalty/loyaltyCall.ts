import { inBody, userCall } from '#/api/commerceCall';
import type { QueryParams } from '#/http/HttpTransport';
import type { LoyaltyVersion } from './LoyaltyAnswer';

/** Requests for the repository: some calls want their fields in the query, others in the body. */
export const loyaltyCall = {
  query: (fields: QueryParams = {}, version?: LoyaltyVersion) => userCall(fields, { version }),
  form: async (fields: QueryParams, version?: LoyaltyVersion) => inBody(await userCall(fields, { version })),
  level: (version?: LoyaltyVersion) => ({ fields: version === 'v3' ? 'FULL' : 'DEFAULT' }),
};
