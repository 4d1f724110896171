import { textOf } from '../data/countries';
import type { Language } from '../storefront';

type Reasons = Readonly<Record<string, string>>;

export const cancelReasons: Reasons = {
  ChangedMind: 'I changed my mind|غيّرت رأيي',
  OrderedByMistake: 'I ordered by mistake|طلبت عن طريق الخطأ',
  DeliveryTooLate: 'The delivery takes too long|مدة التوصيل طويلة',
  ResonNotListed: 'My reason is not listed|السبب غير مذكور',
};

export const returnReasons: Reasons = {
  WrongSize: 'The size is not right|المقاس غير مناسب',
  Damaged: 'It arrived damaged|وصل المنتج تالفًا',
  NotAsDescribed: 'It is not as described|المنتج لا يطابق الوصف',
  ResonNotListed: 'My reason is not listed|السبب غير مذكور',
};

export const reasonsAnswer = (reasons: Reasons, language: Language) => ({
  reasonCodes: Object.entries(reasons).map(([code, text]) => ({ code, value: textOf(text)[language] })),
});
