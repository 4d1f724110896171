import type { Call } from '../commerce';
import { customerOf } from '../customers';
import { countries } from '../data/countries';
import { findOtherOwner, mobiles } from '../mobiles';
import { perCustomer } from '../perCustomer';
import { invalid } from '../refusal';
import type { Service } from '../service';

/** The code that every text message holds. */
export const oneTimeCode = '12345';
const expiredCode = '00000';
const secondsToNextCode = 30;
const mostTries = 3;
const mostCodes = 5;

interface Verification {
  codes: number;
  tries: number;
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

  const sendCode = async ({ call }: { call: Call }) => {
    const customer = customerOf(call, state);
    const number = numberIn(call);
    const isUsed = findOtherOwner(state, number, call.storefront.country, customer.uid);
    if (isUsed && call.input.affirmedRequest !== 'true') return answer('MOBILE_NUMBER_ALREADY_USED');
    const verification = state.part(verifications)(customer.uid);
    verification.codes += 1;
    verification.tries = 0;
    return answer(
      verification.codes > mostCodes
        ? 'MOBILE_NUMBER_VERIFY_OTP_REQUEST_LIMIT_EXCEEDED'
        : 'MOBILE_NUMBER_VERIFY_OTP_SENT',
    );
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

  const checkCode = async ({ call }: { call: Call }) => {
    const verification = state.part(verifications)(customerOf(call, state).uid);
    if (call.input.otp === expiredCode) return answer('EXPIRED_OTP_FOR_MOBILE_NUMBER_VERIFICATION');
    if (call.input.otp !== oneTimeCode || verification.codes === 0) {
      verification.tries += 1;
      return answer(
        verification.tries > mostTries
          ? 'MOBILE_NUMBER_VERIFY_OTP_VERIFICATION_LIMIT_EXCEEDED'
          : 'WRONG_OTP_FOR_MOBILE_NUMBER_VERIFICATION',
      );
    }
    Object.assign(verification, { codes: 0, tries: 0 });
    return keepNumber(call);
  };

  app.get(`${path}/verify/mobile/otp`, sendCode);
  app.post(`${path}/verify/mobile/otp`, checkCode);
  app.get(`${path}/verify/mobile/requestOtp`, sendCode);
  app.post(`${path}/verify/mobile/verifyOtp`, checkCode);
  app.post(`${path}/mobile/forceupdate`, async ({ call }) => keepNumber(call));
  app.get(`${path}/mobile/cancelupdate`, async () => ({}));
};
