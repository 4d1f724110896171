import { invalid } from '../refusal';
import type { Service } from '../service';

type Words = readonly [en: string, ar: string];
type Reason = readonly [code: string, name: Words, parts?: readonly Reason[]];

const reasons: readonly Reason[] = [
  [
    'PAYMENT',
    ['Payment', 'الدفع'],
    [
      ['PAYMENT_OPTIONS', ['Ways to pay', 'طرق الدفع']],
      ['PAYMENT_CARD', ['Entering my card', 'إدخال البطاقة']],
      ['PAYMENT_PROMO', ['Promo codes', 'رموز الخصم']],
    ],
  ],
  [
    'DELIVERY',
    ['Delivery', 'التوصيل'],
    [
      ['DELIVERY_COST', ['Charges', 'الرسوم']],
      ['DELIVERY_TIME', ['Speed', 'السرعة']],
      ['DELIVERY_ADDRESS', ['Entering my address', 'إدخال العنوان']],
    ],
  ],
  ['OTHER', ['Something else', 'أمر آخر']],
];

const ranges: readonly (readonly [from: number, to: number, heading: Words, reasons: readonly Reason[]])[] = [
  [0, 6, ['What went wrong?', 'ما الذي لم يعجبك؟'], reasons],
  [7, 8, ['What could be better?', 'ما الذي يمكن تحسينه؟'], reasons],
  [9, 10, ['What did you like most?', 'ما أكثر ما أعجبك؟'], reasons.map(([code, name]) => [code, name])],
];

interface Rating {
  readonly npsRating?: number;
  readonly orderCode?: string;
}

const ratings = (): Rating[] => [];

export const commerce: Service = (app, state) => {
  app.get('/v2/:site/:language/nps/getrating', async ({ call }) => {
    const said = ([en, ar]: Words) => (call.language === 'ar' ? ar : en);
    const named = ([code, name]: Reason) => ({ code, name: said(name) });
    return {
      infos: ranges.map(([fromRange, toRange, heading, categories]) => ({
        fromRange,
        toRange,
        heading: said(heading),
        categories: categories.map((reason) => ({ ...named(reason), subcategories: reason[2]?.map(named) })),
      })),
    };
  });

  app.post<{ Body: Rating }>('/v2/:site/:language/nps/captureRating', async ({ body }) => {
    const score = body?.npsRating;
    if (typeof score !== 'number' || score < 0 || score > 10)
      throw invalid('npsRating', 'A score is from 0 to 10');
    if (!body.orderCode) throw invalid('orderCode', 'No order', 'missing');
    state.part(ratings).push(body);
    return { status: 'SUCCESS' };
  });
};

export const open: Service = (app, state) => {
  app.get('/sandbox/control/ratings', async () => state.part(ratings));
};
