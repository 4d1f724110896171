import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';

/** The key is made of what the backend sent; one that has no text gives that word back. */
function wordFor(key: string, word: string): string {
  const fullKey = `common:${key}`;
  return I18nService.instance.exists(fullKey) ? I18nService.t(fullKey as PlainTextKey) : word;
}
const monthName = (month: string) => wordFor(`month${month}`, month);
const stripped = (text: string) => text.replace(/st|nd|rd|th|days/g, '');

const inArabic =
  (translate: (text: string) => string) =>
  (text: string, language: string): string =>
    language === 'en' || !text ? text : translate(text);

/** The backend writes about delivery in English only: these give the Arabic of it. */
export const LocalizedDeliveryTexts = {
  /** Of "3-5 business days". */
  getLocalizedDescriptionForNonVPRT: inArabic((text) =>
    I18nService.t('checkOut:genericBusinessDays', { estimate: /\d* ?- ?\d+/.exec(text)?.[0] ?? '' }),
  ),

  /** Of "Nimbra Express Delivery". */
  getLocalizedTitleForVPRT: inArabic((title) => {
    if (title.toLowerCase().indexOf('express delivery') < 1) return title;
    const [brand] = title.split(' ');
    return I18nService.t('checkOut:expressDeliveryTemplate').replace(
      '<concept>',
      wordFor(brand.toLowerCase(), brand),
    );
  }),

  /** Of "5th Dec between 10:00 - 12:00" and of "5th Dec 2025". */
  getLocalizedDescriptionForVPRT: inArabic((text) => {
    const monthWord = /[a-z]+/i.exec(stripped(text))?.[0];
    if (!monthWord) return stripped(text);
    const [day, month = '', third, ...rest] = text.split(' ');
    if (third !== undefined && !Number.isNaN(Number(third)))
      return stripped(text).replace(/[a-z]+/gi, monthName(monthWord));
    const time = rest.slice(0, 3).reverse().join('');
    return I18nService.t('checkOut:estimatedDelivery', {
      date: stripped(day),
      month: monthName(month),
      time,
    });
  }),
};
