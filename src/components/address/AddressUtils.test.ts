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
  [{ line1: 'Harbour Tower', region: { name: '' }, area: { name: '' } }, /^Harbour Tower$/],
  [whole, /^Harbour Tower\nFloor 14\nDubai, Deira, UAE\n.*3005123456$/],
])('an address is written out with the parts it has: %j', (record, text) => {
  expect(AddressUtils.formattedAddressToDisplay(ObjectMapper.deserialize(Address, record))).toMatch(text);
});

test('an Indian address names its town and pincode; in Arabic a Latin part keeps its place', () => {
  const read = (record: object) =>
    AddressUtils.formattedAddressToDisplay(ObjectMapper.deserialize(Address, record));
  const country = jest.spyOn(ConfigHelper, 'getCountryCode').mockReturnValue('IN');
  const home = {
    line1: '12 Lake Road',
    town: 'Mumbai',
    postalCode: '400001',
    region: { name: 'Maharashtra' },
  };
  expect(read(home)).toBe('12 Lake Road\nMumbai 400001, Maharashtra');
  country.mockReturnValue('AE');
  jest.spyOn(I18nService, 'isRTL', 'get').mockReturnValue(true);
  expect(read(home)).toBe('\u206812 Lake Road\u2069\n\u2067\u2068Maharashtra\u2069\u2069');
});

test.each([
  ['+971509712345', '+971', 9, '509712345'],
  ['971509712345', '+971', 9, '509712345'],
  ['509712345', '+971', 9, '509712345'],
  ['9123456789', '+91', 10, '9123456789'],
])('%s loses a dialling code only where it has one', (kept, isdCode, phoneNumberLength, number) =>
  expect(mobileLine(kept, { isdCode, phoneNumberLength })).toBe(`Mobile: ${isdCode} ${number}`),
);
