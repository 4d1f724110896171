import { type Customer, customerOf, customers } from '../customers';
import { countries } from '../data/countries';
import { loyaltyAccounts } from '../loyalty';
import { findOtherOwner, mobiles } from '../mobiles';
import { sendMessage } from '../outbox';
import { invalid, Refusal } from '../refusal';
import type { Service } from '../service';
import { type Language, originOf, type Storefront } from '../storefront';
import { tokenBook } from '../tokens';
import { addressAnswer, addressBooks } from './addresses';

const shortestPassword = 6;
const languages = { en: ['English', 'English'], ar: ['Arabic', 'العربية'] } as const;

export function checkPassword(password: string | undefined, subject: string): string {
  if (!password || password.length < shortestPassword)
    throw invalid(subject, `The password needs at least ${shortestPassword} characters`);
  return password;
}

/** Day and month of birth count only together. */
export function birthdayOf(input: Readonly<Record<string, string | undefined>>): Partial<Customer> {
  const [birthDay, birthMonth] = [Number(input.dateOfBirthDay), Number(input.dateOfBirthMonth)];
  if (!birthDay || !birthMonth) return {};
  if (birthDay > 31 || birthMonth > 12) throw invalid('dateOfBirthDay', 'There is no such day');
  return { birthDay, birthMonth };
}

export const commerce: Service = (app, state) => {
  const profileAnswer = (customer: Customer, { country }: Storefront, language: Language) => {
    const { isocode, name, symbol } = countries[country].currency;
    const [languageName, nativeName] = languages[language];
    const mobile = state.part(mobiles)(customer.uid, country);
    const loyalty = state.part(loyaltyAccounts)(customer.uid);
    const home = state
      .part(addressBooks)(customer.uid, country)
      .find((address) => address.isDefault);
    return {
      uid: customer.uid,
      displayUid: customer.uid,
      name: `${customer.firstName} ${customer.lastName}`.trim(),
      firstName: customer.firstName,
      lastName: customer.lastName,
      gender: customer.gender,
      mobileNumber: mobile.number,
      isMobileNumberVerificationRequired: !mobile.isVerified,
      isUserBlockedForOtpRequest: false,
      ...(loyalty.memberLinkingStatus === 'LINKED' && { loyaltyCardNumber: loyalty.cardNumber }),
      currency: { active: true, isocode, name: name[language], symbol: symbol[language] },
      language: { active: true, isocode: language, name: languageName, nativeName },
      ...(home && { defaultAddress: addressAnswer(home, country, language) }),
      ...(customer.birthDay && { dateOfBirthDay: customer.birthDay, dateOfBirthMonth: customer.birthMonth }),
      userGroupsHash: 1001,
      customerPK: customer.key,
    };
  };

  app.get('/v2/:site/:language/users/:user', async ({ call }) =>
    profileAnswer(customerOf(call, state), call.storefront, call.language),
  );

  app.post('/v3/:site/:language/users/:user/landingPage', async ({ call }) => {
    const customer = customerOf(call, state);
    const mobile = state.part(mobiles)(customer.uid, call.storefront.country);
    return {
      customerPK: customer.key,
      isEmployee: false,
      mobileNumber: mobile.isVerified ? mobile.number : '',
      loyalty: state.part(loyaltyAccounts)(customer.uid),
    };
  });

  app.patch('/v2/:site/:language/users/:user', async ({ call }) => {
    const customer = customerOf(call, state);
    const {
      firstName = customer.firstName,
      lastName = customer.lastName,
      gender = customer.gender,
    } = call.input;
    if (!firstName.trim()) throw invalid('firstName', 'Please enter a name');
    const { country } = call.storefront;
    const { mobileNumber } = call.input;
    const mobile = state.part(mobiles)(customer.uid, country);
    if (mobileNumber && mobileNumber !== mobile.number) {
      if (findOtherOwner(state, mobileNumber, country, customer.uid))
        throw invalid('mobileNumber', 'mobile.number.already.used.message');
      Object.assign(mobile, { number: mobileNumber, isVerified: false });
    }
    Object.assign(customer, { firstName, lastName, gender }, birthdayOf(call.input));
    return profileAnswer(customer, call.storefront, call.language);
  });

  app.put('/v2/:site/:language/users/:user/password', async ({ call }) => {
    const customer = customerOf(call, state);
    if (call.input.old !== customer.password)
      throw new Refusal(400, 'PasswordMismatchError', 'The current password is wrong', { subject: 'old' });
    customer.password = checkPassword(call.input.new, 'new');
    return {};
  });

  app.post('/v2/:site/:language/forgottenpasswordtokens', async (request) => {
    const { call } = request;
    // The same answer for every address, as nobody may learn who has an account.
    const customer = state.part(customers).find(call.input.userId ?? '');
    if (!customer) return {};
    const token = crypto.randomUUID();
    const page = `/${call.storefront.country}/${call.language}/login/pw/change?token=${token}`;
    // The browser app takes a link from outside in its address.
    const link = `${originOf(request)}/?link=${encodeURIComponent(originOf(request) + page)}`;
    state.part(passwordLetters).push({ email: customer.uid, token, link });
    sendMessage(customer.uid, `Choose a new password at ${link}`);
    return {};
  });

  app.post('/v3/:site/:language/pw/reset', async ({ call }) => {
    const letters = state.part(passwordLetters);
    const index = letters.findIndex((letter) => letter.token === call.input.token);
    const customer = state.part(customers).find(letters[index]?.email ?? '');
    if (!customer) throw invalid('token', 'This link has expired. Please ask for a new one.');
    customer.password = checkPassword(call.input.password, 'password');
    letters.splice(index, 1);
    state.part(tokenBook).revoke(customer.uid);
    return {};
  });
};

/** The e-mails with a link for a new password. */
const passwordLetters = (): { email: string; token: string; link: string }[] => [];

export const open: Service = (app, state) => {
  app.get('/sandbox/control/letters', async () => state.part(passwordLetters));
};
