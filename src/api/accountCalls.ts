import { ConfigHelper } from '#/config/ConfigHelper';
import { LocaleService } from '#/i18n/LocaleService';
import { logger } from '#/utils/logger';
import { OtpOriginSource } from './OtpOriginSource';
import { UserRepository } from './UserRepository';

export const localePath = async () => ({
  siteId: ConfigHelper.getSiteId(),
  language: await LocaleService.getLanguage(),
});
const defaultFields = () => ({ appId: ConfigHelper.getAppId(), fields: 'DEFAULT' });

/** The calls about a forgotten password and a mobile number: they change no token. */
export function accountCalls(getUserId: () => Promise<string>) {
  const customerPath = async () => ({ ...(await localePath()), userId: await getUserId() });

  return {
    forgotPassword: async (email: string) =>
      UserRepository.forgotPassword({
        pathParams: await localePath(),
        data: { appId: ConfigHelper.getAppId(), userId: email },
      }),
    restPassword: async (token: string, password: string) =>
      UserRepository.resetPassword({
        pathParams: await localePath(),
        params: { appId: ConfigHelper.getAppId() },
        data: { token, password },
      }),

    async getMobileNumberOtp(
      mobileNumber: string,
      origin: string = OtpOriginSource.OTHER,
      isNewFlow = false,
      isAffirmed = false,
    ) {
      const { isdCode } = await LocaleService.getLocaleHelper();
      const params = {
        ...defaultFields(),
        mobileNumber: mobileNumber.includes(isdCode) ? mobileNumber : isdCode + mobileNumber,
        requestPageId: origin,
        affirmedRequest: isAffirmed,
      };
      const ask = isNewFlow ? UserRepository.getOTPNew : UserRepository.getOTP;
      return ask({ pathParams: await customerPath(), params });
    },
    async verifyMobileNumberOtp(
      mobileNumber: string,
      otp: string,
      _unused: string,
      origin: string = OtpOriginSource.OTHER,
      isNewFlow = false,
    ) {
      const data = { ...defaultFields(), mobileNumber, otp, requestPageId: origin };
      const verify = isNewFlow ? UserRepository.verifyOTPNew : UserRepository.verifyOTP;
      return verify({ pathParams: await customerPath(), data });
    },
    confirmDuplicateMobileNumberUpdate: async (mobileNumber: string) =>
      UserRepository.confirmDuplicateMobileNumberUpdate({
        pathParams: await customerPath(),
        data: { ...defaultFields(), mobileNumber },
      }),
    async cancelDuplicateMobileNumberUpdate(): Promise<void> {
      const pathParams = await customerPath();
      UserRepository.cancelDuplicateMobileNumberUpdate({ pathParams, params: defaultFields() }).catch(() =>
        logger.info('The change of a mobile number was not cancelled'),
      );
    },
  };
}
