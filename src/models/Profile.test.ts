import { ObjectMapper } from '#/utils/ObjectMapper';
import { Address } from './Address';
import { Loyalty } from './Loyalty';
import { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { Profile } from './Profile';
import { ProfileOverview } from './ProfileOverview';

test('a profile with little in it', () => {
  expect(ObjectMapper.deserialize(Profile, {})).toMatchObject({
    dateOfBirthDay: '',
    userGroupsHashString: '',
    customerId: '',
    overview: { isEmployee: false },
  });
  expect(
    ObjectMapper.deserialize(Profile, { dateOfBirthDay: 7, dateOfBirthMonth: '12', userGroupsHash: 0 }),
  ).toMatchObject({ dateOfBirthDay: '07', dateOfBirthMonth: '12', userGroupsHashString: '0' });
});

const account = { okToAccrue: true, okToRedeem: true, result: true, scbCard: false };

test.each([
  ['UNLINKED', '', 'Not Found', 'Not linked', false],
  ['VERIFICATION_COMPLETED', '', '', 'Not linked', false],
  ['VERIFICATION_COMPLETED', 'LINKED_ACCOUNT', 'Linked with another', 'Not linked', false],
  ['LINKED', '', 'Linked', 'Linked', true],
  ['JUST_LINKED', '', '', '', true],
  ['BLOCKED', '', 'Blocked', '', false],
])(
  'the loyalty link %s %s in reports',
  (memberLinkingStatus, accountEnquiryStatus, state, link, isLinked) => {
    const overview = ObjectMapper.deserialize(ProfileOverview, {
      loyalty: { ...account, memberLinkingStatus, accountEnquiryStatus },
    });
    expect(overview.loyalty?.mapAnalyticsGAState).toBe(state);
    expect(overview.userLinkStatusForAnalytics).toBe(link);
    expect(overview.isVeloraLinked).toBe(isLinked);
  },
);

test('a new loyalty account', () => {
  const read = (message: string) =>
    ObjectMapper.deserialize(Loyalty, { ...account, memberLinkingStatus: 'LINKED', message });
  expect(read('loyalty.sso.create.success').mapAnalyticsGAState).toBe('New created');
  expect(read('loyalty.sso.link.success').isNewAccount).toEqual([false, true]);
});

test('the one-line address', () => {
  const address = ObjectMapper.deserialize(Address, { line1: 'Tower 1', region: { name: 'Dubai' } });
  address.formattedAddressUpdate = address;
  expect(address.formattedAddress).toBe('Tower 1, Dubai, , ');
  address.formattedAddressUpdate = { addressLine1: 'Tower 2' };
  expect(address.formattedAddress).toBe('Tower 2');
});

test.each([
  ['AED 1,200', '1,200'],
  ['1,200 AED&nbsp;', '1,200'],
  ['Free', ''],
])('the amount in %s', (value, amount) => {
  expect(new OrderSubTotalSummary('Total', value, '').priceValue).toBe(amount);
});
