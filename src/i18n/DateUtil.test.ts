import { DateFormats, DateUtil } from './DateUtil';
import { I18nService } from './I18nService';

const at = (time: string) => jest.useFakeTimers({ now: new Date(time) });
afterEach(() => jest.useRealTimers());

test('dates are read and written', () => {
  const cases = [
    ['', 'DD MMM YYYY', undefined, ''],
    ['no date', 'DD MMM YYYY', undefined, ''],
    ['2024-02-31', 'DD MMM YYYY', undefined, ''],
    ['2023-09-05T23:30:00', DateFormats.MM, undefined, 'Sep'],
    ['2023-09-05', DateFormats.DMMMYYYY, undefined, '5 Sep 2023'],
    ['05 Sep 2023', DateFormats.DDMMYYYY, undefined, '05-09-2023'],
    ['22 Mar 2023', DateFormats.DoMMM_YYYY, undefined, '22nd Mar, 2023'],
    ['09-2023', DateFormats.MMMMYYYY, DateFormats.MM_YYYY, 'September 2023'],
    ['2023-09-05T10:15:30.123Z', 'HH:mm', DateFormats.ISO, '10:15'],
    ['1:5', 'HH:mm', 'HH:mm', '01:05'],
  ] as const;
  for (const [text, pattern, input, written] of cases)
    expect([text, DateUtil.convertDate(text, pattern, true, input)]).toEqual([text, written]);
  expect(DateUtil.isSameDate('05 Mar 2024', '2024-03-05')).toBe(true);
  expect(DateUtil.isSameDate('2024-03-05T12:00:00+0400', '2024-03-05T08:00:00Z')).toBe(true);
  expect(DateUtil.isBefore('2024-03-05', '2024-03-06')).toBe(true);
});

test('the countdown to the cut-off', () => {
  const cases = [
    [2, 30, '2 hours, 30 minutes'],
    [1, 1, '1 hour, 1 minute'],
    [0, 45, '45 minutes'],
    [3, 0, '3 hours '],
    [0, 0, ''],
  ] as const;
  for (const [hours, minutes, text] of cases) expect(DateUtil.getTimerMessage(hours, minutes)).toBe(text);
  at('2024-03-05T16:05:40');
  expect(DateUtil.timeToCutOff(18, 30)).toBe('2 hours, 25 minutes');
  expect(DateUtil.timeToCutOff(16, 5)).toBe('');
  expect(DateUtil.timeToCutOff(16, 0)).toBe('');
});

test('ages and cards turn on the exact day and month', () => {
  at('2023-04-04T12:00:00');
  expect(DateUtil.differenceInYears('05/04/2005', 'DD/MM/YYYY')).toBe(17);
  at('2023-04-05T12:00:00');
  expect(DateUtil.differenceInYears('05/04/2005', 'DD/MM/YYYY')).toBe(18);
  at('2024-02-29T12:00:00');
  expect(DateUtil.maxEligibilityDate('DD/MM/YYYY')).toBe('28/02/2006');
  at('2025-04-30T12:00:00');
  expect(DateUtil.validateCardExpiry('04', '2025')).toBe(true);
  expect(DateUtil.validateCardExpiry('12', '25')).toBe(false);
  expect(DateUtil.validateCardExpiry('', '')).toBe(false);
  at('2025-05-01T12:00:00');
  expect(DateUtil.validateCardExpiry('04', '2025')).toBe(false);
});

test('wallet dates are translated, also after a date was written in Arabic', () => {
  expect(DateUtil.getMonthDay(DateFormats.DoMMM_YYYY, '22nd Mar, 2023')).toBe('22 Mar, 2023');
  expect(DateUtil.getMonthDay(DateFormats.MMMMYYYY, 'APRIL 2023')).toBe('Apr 2023');
  jest.spyOn(I18nService, 'isRTL', 'get').mockReturnValue(true);
  expect(DateUtil.convertDateWithLocale('2023-03-22', 'D MMM YYYY')).toBe('22 مارس 2023');
  const wallet = DateUtil.convertDate('2023-03-22', DateFormats.DoMMM_YYYY);
  expect(DateUtil.getMonthDay(DateFormats.DoMMM_YYYY, wallet)).toBe(wallet);
  expect(DateUtil.convertDate('2023-04-22', 'DD MMM YYYY', false)).toBe('22 Apr 2023');
});
