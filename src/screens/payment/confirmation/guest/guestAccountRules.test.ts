import { ConfigHelper } from '#/config/ConfigHelper';
import { Order } from '#/features/order/models/Order';
import { I18nService } from '#/i18n/I18nService';
import { Locale } from '#/i18n/Locale';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { guestRegistration, newGuestAccount, validateGuestAccount } from './guestAccountRules';

beforeAll(() => I18nService.init());

const inCountry = (country: string) => {
  ConfigHelper.setCountryCode(country);
  return new Locale('en', country, country === 'in' ? 'in' : 'gcc');
};
const orderTo = (cellphone: string) =>
  ObjectMapper.deserialize(Order, {
    code: '7',
    guid: 'guid-7',
    emailId: 'omar@example.com',
    deliveryAddress: { firstName: 'Omar  bin Nasser', cellphone },
  });
const filled = { password: 'Secret', mobileNumber: '501234567', dateOfBirthDay: '', dateOfBirthMonth: '' };

test.each([
  ['+971 501234567', '501234567'],
  ['509711234', '509711234'],
])('the number %s is offered as %s', (number, offered) => {
  expect(newGuestAccount(orderTo(number), inCountry('ae')).mobileNumber).toBe(offered);
});

test("a store's address gives the account of who collects neither name nor number", () => {
  const order = ObjectMapper.deserialize(Order, {
    user: { name: 'Omar bin Nasser' },
    deliveryAddress: { line1: 'Creek Mall', cellphone: '+971 501234567' },
  });
  expect(newGuestAccount(order, inCountry('ae')).mobileNumber).toBe('');
  const names = { firstName: 'Omar', lastName: 'bin Nasser' };
  expect(guestRegistration(filled, order, inCountry('ae'))).toMatchObject(names);
});

test.each([
  ['ae', { password: '' }, 'password', 'validPassword'],
  ['ae', { dateOfBirthMonth: '02' }, 'dateOfBirthDay', 'selectDayOfBirth'],
  ['ae', { mobileNumber: '' }, 'mobileNumber', 'validateNumber'],
  ['ae', { mobileNumber: '050123456' }, 'mobileNumber', 'validateNumberWithoutZero'],
  ['eg', { mobileNumber: '102345678' }, 'mobileNumber', 'validate10DigitNumber'],
  ['bh', { mobileNumber: '16001234' }, 'mobileNumber', 'validate8DigitPhoneNumber'],
  ['qa', { mobileNumber: '47123456' }, 'mobileNumber', 'invalidQatarNumber'],
] as const)('%s refuses %j', (country, change, field, key) => {
  const errors = validateGuestAccount(inCountry(country))({ ...filled, ...change });
  expect(errors).toEqual({ [field]: I18nService.t(`myAccount:${key}`) });
});

test("in India the order's number neither blocks the form nor is sent", () => {
  const values = { ...filled, mobileNumber: '012' };
  expect(validateGuestAccount(inCountry('in'))(values)).toEqual({});
  expect(guestRegistration(values, orderTo('012'), inCountry('in'))).toEqual({
    login: 'omar@example.com',
    firstName: 'Omar',
    lastName: 'bin Nasser',
    password: 'Secret',
    orderCode: 'guid-7',
    subscribeNewsLetter: false,
  });
});
