import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';
import type { PlainTextKey } from '#/i18n/Translate';

/** The key is made of what the backend sent; one that has no text gives that word back. */
function wordFor(key: string, word: string): string {
  const fullKey = `common:${key}`;
  return I18nService.instance.exists(fullKey) ? I18nService.t(fullKey as PlainTextKey) : word;
}
const monthName = (month: string) => DateUtil.getMonthName(month) || month;
/** "5th Dec", then a year or a window such as "between 10:00 - 12:00". */
const dayPattern = /^(\d+)(?:st|nd|rd|th)? ([a-z]+)(?: (\d{4})| between (\S+) ?- ?(\S+))?$/i;

const inArabic =
  (translate: (text: string) => string) =>
  (text: string, language: string): string =>
    language === 'en' || !text ? text : translate(text);

/** The backend writes about delivery in English only: these give the Arabic of it. */
export const LocalizedDeliveryTexts = {
  /** Of "3-5 business days". */
  getLocalizedDescriptionForNonVPRT: inArabic((text) => {
    const estimate = /\d+(?: ?- ?\d+)?/.exec(text)?.[0];
    return estimate ? I18nService.t('checkOut:genericBusinessDays', { estimate }) : text;
  }),

  /** Of "Nimbra Express Delivery". */
  getLocalizedTitleForVPRT: inArabic((title) => {
    if (title.toLowerCase().indexOf('express delivery') < 1) return title;
    const [brand] = title.split(' ');
    return I18nService.t('checkOut:expressDeliveryTemplate').replace(
      '<concept>',
      wordFor(brand.toLowerCase(), brand),
    );
  }),

  /** Of "5th Dec between 10:00 - 12:00" and of "5th Dec 2025"; other words stay as they were sent. */
  getLocalizedDescriptionForVPRT: inArabic((text) => {
    const [, date, month, year = '', from, to] = dayPattern.exec(text.trim()) ?? [];
    if (!date) return text;
    return from
      ? I18nService.t('checkOut:estimatedDelivery', {
          date,
          month: monthName(month),
          time: isolated(`${from} - ${to}`),
        })
      : `${date} ${monthName(month)} ${year}`.trim();
  }),
};
