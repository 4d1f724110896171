import { countryFacts } from '#/config/countryFacts';
import { ApiClientError } from '#/http/ApiClientError';
import { DEFAULT_ERROR_MESSAGE } from '#/http/HttpConstants';
import type { CallOptions } from '#/http/HttpTransport';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { NetworkUtils } from '#/http/NetworkUtils';
import { endpoint } from './endpoint';
import { HybrisClient } from './HybrisClient';
import type { UserTokenRecord } from './UserTokenRecord';

const names = HybrisApiNames.users;
const verify = '/v3/{siteId}/{language}/users/{userId}/verify/mobile';

/** An answer without a token signs nobody in. */
function withToken(record: UserTokenRecord): UserTokenRecord {
  if (!record.access_token || typeof record.access_token !== 'string')
    throw new ApiClientError(DEFAULT_ERROR_MESSAGE);
  return record;
}

/** These answers name the tokens in another way than the token endpoint. */
function tokensCopied(answer: unknown): UserTokenRecord {
  const record = answer as { readonly accessToken?: string; readonly refreshToken?: string };
  return withToken({ ...record, access_token: record.accessToken, refresh_token: record.refreshToken });
}

async function authenticate(payload: object, countryCode: string, options: CallOptions) {
  const body = NetworkUtils.urlEncode(payload);
  const { tokenPath } = countryFacts(countryCode);
  return withToken(await HybrisClient.instance.post<UserTokenRecord>(tokenPath, body, {}, options));
}

const authenticateAs = (apiName: string, timeout?: number) => (payload: object, countryCode: string) =>
  authenticate(payload, countryCode, { apiName, timeout });

/** Tokens, sign-in, registration, password reset and one-time codes. */
export const SignInRepository = {
  authenticate,
  login: authenticateAs(names.login),
  /** Nobody shops without: on a line that broke, the next try must not wait long for the lost one. */
  guestLogin: authenticateAs(names.guestLogin, 20_000),
  refreshTokens: authenticateAs(names.refreshTokens),

  loginWithFacebook: endpoint(
    'POST form',
    '/v2/{siteId}/{language}/customer/loginFacebook',
    names.loginWithFacebook,
    tokensCopied,
  ),
  loginWithApple: endpoint(
    'POST form',
    '/v2/{siteId}/{language}/customer/login/apple',
    names.loginWithApple,
    tokensCopied,
  ),
  registerUser: endpoint('POST form', '/v2/{siteId}/{language}/users', names.registerUser, tokensCopied),

  forgotPassword: endpoint(
    'POST form',
    '/v2/{siteId}/{language}/forgottenpasswordtokens',
    names.forgotPassword,
  ),
  resetPassword: endpoint('POST json', '/v3/{siteId}/{language}/pw/reset', names.resetPassword),

  getOTP: endpoint('GET', `${verify}/otp`, names.getOTP),
  verifyOTP: endpoint('POST form', `${verify}/otp`, names.verifyOTP),
  getOTPNew: endpoint('GET', `${verify}/requestOtp`, names.getOTPNew),
  verifyOTPNew: endpoint('POST form', `${verify}/verifyOtp`, names.verifyOTPNew),
  confirmDuplicateMobileNumberUpdate: endpoint(
    'POST form',
    '/v3/{siteId}/{language}/users/{userId}/mobile/forceupdate',
    names.confirmDuplicateMobileNumberUpdate,
  ),
  cancelDuplicateMobileNumberUpdate: endpoint(
    'GET',
    '/v3/{siteId}/{language}/users/{userId}/mobile/cancelupdate',
    names.cancelDuplicateMobileNumberUpdate,
  ),

  /** The answer's header carries the trace id, which the client hands to the sign-in service. */
  getTraceId: endpoint('GET', '/v2/{siteId}/{language}/traceId', HybrisApiNames.home.getTraceId),
};
