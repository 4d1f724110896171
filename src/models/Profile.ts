import { any, flag, maybe, model, number, settable, text } from '#/utils/model';
import { StringUtils } from '#/utils/StringUtils';
import { Address } from './Address';
import { Currency } from './Currency';
import { Language } from './Language';
import { ProfileOverview } from './ProfileOverview';

const noHash = -1;

/** 5 becomes "05"; nothing stored stays empty. */
function twoDigits(stored: string | number = ''): string {
  const digits = StringUtils.getLastNCharacters(`0${stored}`, 2);
  return digits === '0' ? '' : digits;
}

export class Profile extends model('Profile', {
  uid: text('uid'),
  displayUid: text('displayUid'),
  title: text('title'),
  titleCode: text('titleCode'),
  name: text('name'),
  firstName: text('firstName'),
  lastName: text('lastName'),
  mobileNumber: text('mobileNumber'),
  type: text('type'),
  gender: text('gender'),
  loyaltyCardNumber: text('loyaltyCardNumber'),
  isMobileNumberVerificationRequired: flag('isMobileNumberVerificationRequired'),
  isUserBlockedForOtpRequest: flag('isUserBlockedForOtpRequest'),
  currency: maybe(() => Currency, 'currency'),
  defaultAddress: maybe(() => Address, 'defaultAddress'),
  language: maybe(() => Language, 'language'),
  storedBirthDay: any<string | number>('dateOfBirthDay', () => ''),
  storedBirthMonth: any<string | number>('dateOfBirthMonth', () => ''),
  userGroupsHash: number('userGroupsHash', noHash),
  overview: settable(
    maybe(
      () => ProfileOverview,
      'overview',
      () => new ProfileOverview('', false),
    ),
  ),
  customerPK: text('customerPK'),
}) {
  get fullName(): string {
    return `${this.firstName} ${this.lastName}`;
  }
  get dateOfBirthDay(): string {
    return twoDigits(this.storedBirthDay);
  }
  get dateOfBirthMonth(): string {
    return twoDigits(this.storedBirthMonth);
  }
  get userGroupsHashString(): string {
    return this.userGroupsHash === noHash ? '' : String(this.userGroupsHash);
  }
  get customerId(): string {
    return this.overview?.customerId ?? '';
  }
}
