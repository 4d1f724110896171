import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { LocaleService } from '#/i18n/LocaleService';
import { OrderRepository } from './OrderRepository';

const codeRequest = async (orderId: string, params?: { otp: string }) => ({
  pathParams: { ...(await CommonService.getUserBasePathParams()), orderId },
  params: {
    appId: ConfigHelper.getAppId(),
    fields: 'DEFAULT',
    country: (await LocaleService.getCountry()).toUpperCase(),
    ...params,
  },
});

export const OrderService = {
  /** Confirms a cash-on-delivery order. The backend knows the number from the order. */
  verifyMobileNumberOtp: async (_mobileNumber: string, otp: string, orderId: string) =>
    OrderRepository.verifyOTP(await codeRequest(orderId, { otp })),
  resendOtp: async (_mobileNumber: string, orderId: string) =>
    OrderRepository.resendOTP(await codeRequest(orderId)),
};
