import { type EndpointOptions, endpoint, modelOf, record } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { Loyalty } from '#/models/Loyalty';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import type { LoyaltyAnswer, LoyaltyVersion } from './LoyaltyAnswer';
import { LoyaltyCountryRegion } from './models/LoyaltyCountryRegion';
import { LoyaltyPass } from './models/LoyaltyPass';

type Row = Parameters<typeof endpoint>;
type Request = EndpointOptions & {
  readonly pathParams: Record<'siteId' | 'language' | 'userId', string> & {
    readonly version?: LoyaltyVersion;
  };
};

const names = HybrisApiNames.loyalty;

/** An endpoint whose version the caller may choose. */
function versioned<Answer>(
  call: Row[0],
  suffix: string,
  name: string,
  read: (answer: unknown) => Answer,
  usualVersion: LoyaltyVersion = 'v2',
) {
  const path =
    `/{version}/{siteId}/{language}/users/{userId}/loyalty${suffix}` as '/{version}/{siteId}/{language}/users/{userId}';
  const send = endpoint(call, path, name, read);
  return ({ pathParams, ...rest }: Request): Promise<Answer> =>
    send({ ...rest, pathParams: { ...pathParams, version: pathParams.version ?? usualVersion } });
}

const asSent = (answer: unknown) => record(answer) as LoyaltyAnswer;

function countryRegionOf(answer: unknown): LoyaltyCountryRegion {
  const { countries, regions, preferedCountry } = record(answer) as Record<string, JsonRecord | undefined>;
  return ObjectMapper.deserialize(LoyaltyCountryRegion, {
    countries: countries?.countries ?? [],
    regions: regions?.regions ?? [],
    ...(preferedCountry && { preferredCountry: preferedCountry }),
  });
}

const linkCard = versioned('POST form', '/linkCard', names.linkLoyaltyCard, asSent);
const linkAccount = versioned('POST form', '/linkLoyaltyAccount', names.linkLoyaltyCard, asSent);

/** The calls around signing in send an empty record. */
function afterSignIn(suffix: string, name: string) {
  const send = versioned('POST json', suffix, name, asSent, 'v3');
  return (request: Request) => send({ ...request, data: {} });
}

export const LoyaltyRepository = {
  getCountryRegions: versioned('GET', '/getCountryRegion', names.getCountryRegions, countryRegionOf),
  getLoyaltyForUser: versioned('POST form', '', names.getLoyaltyForUser, modelOf(Loyalty)),
  linkLoyaltyCard: (request: Request) =>
    (request.pathParams.version === 'v3' ? linkAccount : linkCard)(request),
  unlinkLoyaltyCard: versioned('POST form', '/resetLoyaltyCard', names.unlinkLoyaltyCard, asSent),
  requestOtp: versioned('GET', '/requestOTP', names.requestOtp, asSent),
  verifyOtp: versioned('POST form', '/verifyOTP', names.verifyOtp, asSent),
  createAccount: versioned('POST json', '/createLoyaltyAccount', names.createAccount, asSent),
  claimAccount: versioned('POST json', '/claimLoyaltyAccount', names.claimAccount, asSent),
  getLoyaltyPass: versioned('POST json', '/loyaltyPassUrl', names.getLoyaltyPass, modelOf(LoyaltyPass)),
  payWithLoyalty: versioned('POST form', '/redeemPoints', names.payWithLoyalty, asSent),
  lookupLoyaltyAccount: afterSignIn('/lookup', names.lookUpLoyaltyAccount),
  popupCreateLoyaltyAccount: afterSignIn('/createLoyaltyAccountAsync', names.popupCreateLoyaltyAccount),
  popupClaimLoyaltyAccount: afterSignIn('/claim', names.popupClaimLoyaltyAccount),
};
