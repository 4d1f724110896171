import moment from 'moment';
import 'moment/locale/ar';
import 'moment/locale/en-gb';
import { StringUtils } from '#/utils/StringUtils';
import { comma } from './comma';
import { I18nService } from './I18nService';

type InputPattern = string | typeof moment.ISO_8601;
interface Option {
  value: string;
  label: string;
}

export const DateFormats = {
  ISO: 'YYYY-MM-DDTHH:mm:ss.SSS[Z]',
  ddd: 'ddd',
  DD: 'DD',
  DDMMYYYY: 'DD-MM-YYYY',
  DDMMMYYYY: 'DD MMM YYYY',
  DMMMYYYY: 'D MMM YYYY',
  MM: 'MMM',
  MMMDDYYYYHMMA: 'MMM D YYYY - h:mm A',
  MMMYYYY: 'MMM, YYYY',
  MMYYYY: 'MM/YYYY',
  MMYY: 'MM/YY',
  YYYYMMDD: 'YYYY-MM-DD',
  YYYY: 'YYYY',
  MMMMYYYY: 'MMMM YYYY',
  DoMMM_YYYY: 'Do MMM, YYYY',
  MM_YYYY: 'MM-YYYY',
} as const;

const english = 'en-gb';
const arabic = 'ar';
// Wallet dates are written in English and then translated word by word.
moment.locale(english);

const months = [
  ['january', 'common:monthJanuary', 'common:monthJan'],
  ['february', 'common:monthFebruary', 'common:monthFeb'],
  ['march', 'common:monthMarch', 'common:monthMar'],
  ['april', 'common:monthApril', 'common:monthApr'],
  ['may', 'common:monthMay', 'common:monthMay'],
  ['june', 'common:monthJune', 'common:monthJun'],
  ['july', 'common:monthJuly', 'common:monthJul'],
  ['august', 'common:monthAugust', 'common:monthAug'],
  ['september', 'common:monthSeptember', 'common:monthSep'],
  ['october', 'common:monthOctober', 'common:monthOct'],
  ['november', 'common:monthNovember', 'common:monthNov'],
  ['december', 'common:monthDecember', 'common:monthDec'],
] as const;

const weekdays = {
  mon: 'common:dayMon',
  tue: 'common:dayTue',
  wed: 'common:dayWed',
  thu: 'common:dayThr',
  fri: 'common:dayFri',
  sat: 'common:daySat',
  sun: 'common:daySun',
} as const;

const periods = [
  ['1', 'myAccount:last30days'],
  ['3', 'myAccount:last90days'],
  ['6', 'myAccount:last6Months'],
  ['12', 'myAccount:last12Months'],
  ['240', 'myAccount:allOrders'],
] as const;

const twoDigits = (value: number) => String(value).padStart(2, '0');
const option = (value: string): Option => ({ value, label: value });

function readWith(text: string, pattern: InputPattern): moment.Moment {
  const date = moment(text, pattern, english);
  return date.isValid() ? date : moment(text, pattern, arabic);
}

/** The phones' engines read few texts besides ISO 8601, so the app's own way of writing a day is named. */
function read(text: string, pattern?: InputPattern): moment.Moment {
  if (pattern) return readWith(text, pattern);
  const iso = moment(text, moment.ISO_8601);
  if (iso.parsingFlags().iso) return iso;
  const day = moment(text, DateFormats.DDMMMYYYY, english, true);
  return day.isValid() ? day : moment(new Date(text));
}

/** The shop writes all its numbers in Latin digits, in Arabic as well. */
const write = (date: moment.Moment, pattern: string, locale: string) =>
  date.isValid() ? StringUtils.withLatinDigits(date.locale(locale).format(pattern)) : '';

const writingLocale = (useCurrentLocale: boolean) => (useCurrentLocale ? moment.locale() : english);

export const DateUtil = {
  /** A text that is no date gives the empty text, here and below. */
  convertDate(text: string, pattern: string, useCurrentLocale = true, inputPattern?: InputPattern): string {
    return text ? write(read(text, inputPattern), pattern, writingLocale(useCurrentLocale)) : '';
  },

  /** Written as the layout's language has it; every later date in the current locale follows. */
  convertDateWithLocale(text: string, pattern: string, inputPattern?: InputPattern): string {
    if (!text) return '';
    moment.locale(I18nService.isRTL ? arabic : english);
    return DateUtil.convertDate(text, pattern, true, inputPattern);
  },

  currentDate: (pattern: string, useCurrentLocale = true): string =>
    write(moment(), pattern, writingLocale(useCurrentLocale)),

  isSameDate: (one: string, other: string): boolean => read(one).isSame(read(other)),
  isBefore: (one: string, other: string): boolean => read(one).isBefore(read(other)),
  getDate: (text: string): Date => new Date(text),
  differenceInYears: (text: string, pattern: string): number => moment().diff(read(text, pattern), 'years'),
  maxEligibilityDate: (pattern: string): string => moment().subtract(18, 'years').format(pattern),
  timeIntervalSinceReferenceDate: (date = new Date()): number => date.getTime() - Date.UTC(2001, 0, 1),

  getMonthName(name: string): string {
    const wanted = name.toLowerCase();
    // Some write "Sept".
    const month = wanted.length > 2 && months.find(([full]) => full.startsWith(wanted));
    return month ? I18nService.t(month[2]) : '';
  },

  getWeekdayName(name: string): string {
    const key = Object.entries(weekdays).find(([day]) => day === name.toLowerCase())?.[1];
    return key ? I18nService.t(key) : '';
  },

  /** Translates the English month in a written date; a date that is in Arabic already stays. */
  getMonthDay(pattern: string, text: string): string {
    if (pattern === DateFormats.MMMMYYYY) {
      const [month = ''] = text.split(' ');
      return text.replace(month, DateUtil.getMonthName(month) || month);
    }
    if (pattern !== DateFormats.DoMMM_YYYY) return text;
    const [day = '', month = '', ...rest] = text.replace(/,/g, '').split(' ');
    const name = DateUtil.getMonthName(month);
    return name ? [day.replace(/(st|nd|rd|th)$/, ''), name + comma(), ...rest].join(' ') : text;
  },

  /** "05 Dec 2026" with its month in the shopper's language. */
  withLocalMonth: (date: string): string =>
    date.replace(/[a-z]+/i, (month) => DateUtil.getMonthName(month) || month),

  getMonthOptions: (): Option[] =>
    months.map(([, key], index) => ({ value: twoDigits(index + 1), label: I18nService.t(key) })),

  getMaxDateForMonth(month: string): number {
    if (month === '02') return 29;
    if (['04', '06', '09', '11'].includes(month)) return 30;
    return ['01', '03', '05', '07', '08', '10', '12'].includes(month) ? 31 : 0;
  },

  getDatesInMonthOptions: (month = ''): Option[] =>
    Array.from({ length: DateUtil.getMaxDateForMonth(month || '01') }, (_, index) =>
      option(twoDigits(index + 1)),
    ),

  getMonthOptionsForCard: (): Option[] => months.map((_, index) => option(twoDigits(index + 1))),

  getYearOptionsForCard(): Option[] {
    const thisYear = new Date().getFullYear();
    return Array.from({ length: 20 }, (_, index) => option(String(thisYear + index)));
  },

  validateCardExpiry(month: string, year: string): boolean {
    const now = new Date();
    const years = Number.parseInt(year, 10) - now.getFullYear();
    return years > 0 || (years === 0 && Number.parseInt(month, 10) >= now.getMonth() + 1);
  },

  orderHistoryFilter: (): Option[] => periods.map(([value, key]) => ({ value, label: I18nService.t(key) })),

  getHourString: (hours: number): string => I18nService.t('common:hours', { hours }) + comma(),
  getMinuteString: (minutes: number): string => I18nService.t('common:minutes', { minutes }),

  getTimerMessage(hours: number, minutes: number): string {
    if (!hours && !minutes) return '';
    if (!hours) return DateUtil.getMinuteString(minutes);
    const hourPart = DateUtil.getHourString(hours);
    return minutes ? `${hourPart} ${DateUtil.getMinuteString(minutes)}` : `${hourPart.slice(0, -1)} `;
  },

  timeToCutOff(hour: number, minute: number): string {
    const cutOff = moment(`${hour}:${minute}`, 'HH:mm');
    const left = cutOff.diff(moment().startOf('minute'), 'minutes');
    return left > 0 ? DateUtil.getTimerMessage(Math.floor(left / 60), left % 60) : '';
  },
};
