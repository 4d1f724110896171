import { CommonService } from '#/api/CommonService';
import { UserRepository } from '#/api/UserRepository';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { Collector } from './HandOff';

const call = async (params: Record<string, string> = {}) => ({
  pathParams: await CommonService.getUserBasePathParams(),
  params: { appId: ConfigHelper.getAppId(), ...params },
});

/** The stores in which a customer collects orders, and the usual one for each brand. */
export const ClickCollectService = {
  fetchDefaultStores: async () => UserRepository.getClickAndCollectStores(await call({ fields: 'BASIC' })),
  fetPOSList: async (conceptCode: string) =>
    UserRepository.getPOSPerConcept(await call({ fields: 'BASIC', conceptCode })),
  async updateDefaultPOS(contact: Collector, store?: { readonly name: string }, conceptCode?: string) {
    if (!store || !conceptCode) return undefined;
    const { email: customerEmail, mobileNumber: customerMobile, customerName } = contact;
    const data = {
      customerContact: { customerEmail, customerMobile, customerName },
      conceptCode,
      name: store.name,
    };
    return UserRepository.updateDefaultPOS({ ...(await call()), data });
  },
};
