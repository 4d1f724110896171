import type { FastifyRequest } from 'fastify';
import type { Call } from '../commerce';
import { customerOf } from '../customers';
import { countries } from '../data/countries';
import { findOtherOwner, mobiles } from '../mobiles';
import { oneTimeCodes } from '../oneTimeCodes';
import { sendMessage } from '../outbox';
import { perCustomer } from '../perCustomer';
import { invalid } from '../refusal';
import type { Service } from '../service';

const secondsToNextCode = 30;
const mostTries = 3;
const mostCodes = 5;

interface Verification {
  codes: number;
  tries: number;
  /** Where the last code went. */
  sentTo?: string;
  /** Verified, but another customer's until its move is confirmed. */
  toMove?: string;
}
const verifications = () => perCustomer((): Verification => ({ codes: 0, tries: 0 }));

export const commerce: Service = (app, state) => {
  const path = '/v3/:site/:language/users/:user';
  const answer = (status: string) => ({
    status,
    resendExpiryCounterInSeconds: secondsToNextCode,
    loyaltyUpdate: false,
  });
  const numberIn = ({ input, storefront }: Call) => {
    const { dialling, mobile } = countries[storefront.country];
    const digits = (input.mobileNumber ?? '').replace(/[\s+]/g, '').replace(dialling.slice(1), '');
    if (!/^\d+$/.test(digits) || digits.length !== mobile.digits)
      throw invalid('mobileNumber', 'Please enter a valid mobile number');
    return dialling + digits;
  };

  const verificationOf = (call: Call) => state.part(verifications)(customerOf(call, state).uid);
  const isUsed = (call: Call) =>
    findOtherOwner(state, numberIn(call), call.storefront.country, customerOf(call, state).uid) !== undefined;
  /** On the older addresses, a profile asks about another customer's number after the code, not before it. */
  const asksAfterCode = ({ call, routeOptions }: FastifyRequest) =>
    call.input.requestPageId === 'PROFILE' && routeOptions.url?.endsWith('/otp');

  const sendCode = async (request: FastifyRequest) => {
    const { call } = request;
    if (isUsed(call) && call.input.affirmedRequest !== 'true' && !asksAfterCode(request))
      return answer('MOBILE_NUMBER_ALREADY_USED');
    const verification = verificationOf(call);
    if (verification.codes >= mostCodes) return answer('MOBILE_NUMBER_VERIFY_OTP_REQUEST_LIMIT_EXCEEDED');
    Object.assign(verification, { codes: verification.codes + 1, tries: 0, sentTo: numberIn(call) });
    sendMessage(numberIn(call), `Your verification code is ${oneTimeCodes.right}`);
    return answer('MOBILE_NUMBER_VERIFY_OTP_SENT');
  };

  /** The number belongs to this customer alone from now on. */
  const keepNumber = (call: Call) => {
    const { uid } = customerOf(call, state);
    const number = numberIn(call);
    const { country } = call.storefront;
    Object.assign(findOtherOwner(state, number, country, uid) ?? {}, { number: '', isVerified: false });
    Object.assign(state.part(mobiles)(uid, country), { number, isVerified: true });
    return answer('MOBILE_NUMBER_VERIFIED');
  };

  const checkCode = async (request: FastifyRequest) => {
    const { call } = request;
    const verification = verificationOf(call);
    verification.tries += 1;
    if (verification.tries > mostTries) return answer('MOBILE_NUMBER_VERIFY_OTP_VERIFICATION_LIMIT_EXCEEDED');
    if (call.input.otp === oneTimeCodes.expired) return answer('EXPIRED_OTP_FOR_MOBILE_NUMBER_VERIFICATION');
    if (call.input.otp !== oneTimeCodes.right || verification.sentTo !== numberIn(call))
      return answer('WRONG_OTP_FOR_MOBILE_NUMBER_VERIFICATION');
    Object.assign(verification, { codes: 0, tries: 0, sentTo: undefined });
    if (!isUsed(call) || !asksAfterCode(request)) return keepNumber(call);
    verification.toMove = numberIn(call);
    return answer('MOBILE_NUMBER_CONFIRMATION_REQUIRED');
  };

  app.get(`${path}/verify/mobile/otp`, sendCode);
  app.post(`${path}/verify/mobile/otp`, checkCode);
  app.get(`${path}/verify/mobile/requestOtp`, sendCode);
  app.post(`${path}/verify/mobile/verifyOtp`, checkCode);
  app.post(`${path}/mobile/forceupdate`, async ({ call }) => {
    if (verificationOf(call).toMove !== numberIn(call))
      throw invalid('mobileNumber', 'Please verify this number first');
    return keepNumber(call);
  });
  app.get(`${path}/mobile/cancelupdate`, async ({ call }) => {
    verificationOf(call).toMove = undefined;
    return {};
  });
};
