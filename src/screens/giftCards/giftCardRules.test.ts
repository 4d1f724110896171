import { FormUtils } from '#/components/forms/FormUtils';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import { startShop } from '#/testing/startShop';
import { giftCardRules } from './giftCardRules';

test.each([
  ['ae', '', 'validate9DigitNumber'],
  ['ae', '501234567', undefined],
  ['kw', '', 'validate8DigitNumber'],
  ['eg', '0123456789', 'validateNumberWithoutZero'],
  ['in', '', undefined],
  ['in', '91234', 'validate10DigitNumber'],
] as const)('the sender’s number in %s: "%s" gives %s', async (country, mobileNumber, key) => {
  await startShop({ country, isCustomer: false });
  const locale = await LocaleService.getLocaleHelper();
  const values = { fullName: 'Omar Nasser', emailAddress: 'omar@example.com', mobileNumber };
  expect(FormUtils.validate(() => giftCardRules.sender(values, locale, true))(values)).toEqual(
    key ? { mobileNumber: I18nService.t(`myAccount:${key}`) } : {},
  );
});
