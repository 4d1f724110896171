import { userCall } from '#/api/commerceCall';
import { UserRepository } from '#/api/UserRepository';
import type { Collector } from './HandOff';

/** The stores in which a customer collects orders, and the usual one for each brand. */
export const ClickCollectService = {
  fetchDefaultStores: async () =>
    UserRepository.getClickAndCollectStores(await userCall({ fields: 'BASIC' })),
  fetPOSList: async (conceptCode: string) =>
    UserRepository.getPOSPerConcept(await userCall({ fields: 'BASIC', conceptCode })),
  async updateDefaultPOS(contact: Collector, store?: { readonly name: string }, conceptCode?: string) {
    if (!store || !conceptCode) return undefined;
    const { email: customerEmail, mobileNumber: customerMobile, customerName } = contact;
    const data = {
      customerContact: { customerEmail, customerMobile, customerName },
      conceptCode,
      name: store.name,
    };
    return UserRepository.updateDefaultPOS({ ...(await userCall()), data });
  },
};
