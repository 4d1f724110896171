import { textOf } from '../data/countries';
import { allShopsOf } from '../data/stores';
import { emptyField, invalid } from '../refusal';
import type { Service } from '../service';
import { storeAnswer } from './stores';

const topics = [
  ['ORDER', 'My order or its delivery|طلبي أو توصيله', false],
  ['REFUND', 'Returns and refunds|الإرجاع واسترداد المبالغ', false],
  ['PRODUCT', 'A product|أحد المنتجات', false],
  ['STORE_SERVICE', 'Service in a store|الخدمة في أحد المتاجر', true],
  ['OTHER', 'Something else|أمر آخر', false],
] as const;

const messages = (): unknown[] => [];

/** Messages to the shop. */
export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/help/feedback';

  app.get(path, async (request) => {
    const { storefront, language } = request.call;
    return {
      feedbackTypes: topics.map(([code, words, isStoreSpecific], position) => ({
        code,
        description: textOf(words)[language],
        isStoreSpecific,
        position,
      })),
      storeData: allShopsOf(storefront.country, storefront.concept).map((shop) =>
        storeAnswer(shop, request, false),
      ),
    };
  });

  app.post(path, async ({ call: { input }, body }) => {
    for (const field of ['message', 'name', 'email', 'mobileNumber'])
      if (!input[field]?.trim()) throw emptyField(field);
    if (input.platformType !== 'Online' && input.platformType !== 'In-Store')
      throw invalid('platformType', 'Unknown platform');
    if (input.platformType === 'In-Store' && !topics.some(([code]) => code === input.feedbackType))
      throw invalid('feedbackType', 'Unknown topic');
    state.part(messages).push(body);
    return { status: 'SUCCESS' };
  });
};

export const open: Service = (app, state) => {
  app.get('/sandbox/control/feedback', async () => state.part(messages));
};
