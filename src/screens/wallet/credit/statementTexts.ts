import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import type { IndividualTransaction } from '#/models/IndividualTransaction';

const { MMMMYYYY, MM_YYYY, DoMMM_YYYY } = DateFormats;

/** Written in English whatever dates were written in last, since the month is looked up by its English name. */
const inEnglish = (date: string, pattern: string, inputPattern?: string) =>
  DateUtil.convertDate(date, pattern, false, inputPattern);
const translated = (pattern: string, text: string) =>
  I18nService.isRTL ? DateUtil.getMonthDay(pattern, text) : text;

export const statementTexts = {
  month: (monthYear: string): string =>
    translated(MMMMYYYY, inEnglish(monthYear, MMMMYYYY, MM_YYYY).toUpperCase()),
  day: (date: string): string => translated(DoMMM_YYYY, inEnglish(date, DoMMM_YYYY)),
  amount: ({ amount, isDebit }: IndividualTransaction, currency: string): string =>
    (isDebit ? '- ' : '+ ') + displayPrice(currency, amount.value),
};
