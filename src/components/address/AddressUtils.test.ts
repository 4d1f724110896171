import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { Address } from '#/models/Address';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { AddressUtils } from './AddressUtils';
import { mobileLine } from './mobileLine';

beforeAll(() => I18nService.init());

const whole = {
  line1: 'Harbour Tower',
  line2: 'Floor 14',
  region: { name: 'Dubai' },
  area: { name: 'Deira' },
  country: { name: 'UAE' },
  nearbyPlace: '3005123456',
};

test.each([
  [true, { line1: 'Harbour Tower', region: { name: '' }, area: { name: '' } }, /^Harbour Tower$/],
  [true, whole, /^Harbour Tower\nFloor 14\nDubai, Deira, UAE\n.*3005123456$/],
  [false, whole, /^Harbour Tower\nFloor 14 Dubai, Deira, UAE\n.*3005123456$/],
])('an address is written out with the parts it has (English: %s)', (isEnglish, record, text) => {
  jest.spyOn(ConfigHelper, 'isEnglishLanguage').mockReturnValue(isEnglish);
  expect(AddressUtils.formattedAddressToDisplay(ObjectMapper.deserialize(Address, record))).toMatch(text);
});

test.each([
  ['+971509712345', '+971', 9, '509712345'],
  ['971509712345', '+971', 9, '509712345'],
  ['509712345', '+971', 9, '509712345'],
  ['9123456789', '+91', 10, '9123456789'],
])('%s loses a dialling code only where it has one', (kept, isdCode, phoneNumberLength, number) =>
  expect(mobileLine(kept, { isdCode, phoneNumberLength })).toBe(`Mobile: ${isdCode} ${number}`),
);
