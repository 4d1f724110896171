import type { Call } from '../commerce';
import { customerOf, shopper } from '../customers';
import { countries, countryAnswer } from '../data/countries';
import { LoyaltyMember, ProgrammeRefusal } from '../LoyaltyMember';
import { type LoyaltyRecord, loyaltyAccounts } from '../loyalty';
import { caseOf, loyaltyCard } from '../loyaltyNumbers';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { originOf } from '../storefront';
import { regionAnswers } from './places';

type Step = (member: LoyaltyMember, call: Call) => unknown;

const account = '/:site/:language/users/:user/loyalty';

function field({ input }: Call, name: string, pattern = /./): string {
  const value = input[name] ?? '';
  if (!pattern.test(value)) throw invalid(name, `${name} is missing or malformed`);
  return value;
}

/** The newer service takes a mobile number with its plus, the older one without. */
function link(member: LoyaltyMember, call: Call, isOlder: boolean): void {
  const isCard = field(call, isOlder ? 'tvrType' : 'linkType', /^[CM]N$/) === 'CN';
  const number = field(call, 'cardOrMobileNumber', isCard || isOlder ? /^\d+$/ : /^\+\d+$/);
  const which = caseOf(number);
  if (isOlder && which === 'heldByAnother') throw new ProgrammeRefusal('loyalty.card.already.linked');
  if (
    isOlder &&
    (which === 'slowToCreate' || which === 'noAccount') &&
    (!isCard || number === loyaltyCard(which))
  )
    throw new ProgrammeRefusal('loyalty.data.not.found');
  member.link(isOlder && !isCard ? `+${number}` : number, isCard);
}

function createOlder(member: LoyaltyMember, call: Call): void {
  const { country } = call.storefront;
  const required = country === 'in' ? ['nameoncard', 'email', 'pobox'] : ['countryCodeMobile'];
  for (const name of required) field(call, name);
  if (country === 'in') field(call, 'dob', /^\d\d\/\d\d\/\d{4}$/);
  const number = countries[country].dialling + field(call, 'mobile', /^\d+$/);
  if (member.lookUp(number).accountEnquiryStatus !== 'NO_ACCOUNT')
    throw new ProgrammeRefusal('account_already_activated');
  member.create(number, false);
}

/** The loyalty programme; `loyaltyNumbers` says which number leads where. Points are spent in `cartOffers`. */
export const commerce: Service = (app, state) => {
  function attempt(call: Call, step: Step) {
    const member = new LoyaltyMember(call, state);
    try {
      return { member, message: step(member, call) };
    } catch (error) {
      if (!(error instanceof ProgrammeRefusal)) throw error;
      return { member, reason: error.message };
    }
  }

  /** Answers with the whole record, and a success code or an error beside it. */
  const route = (version: string, path: string, step: Step, method: 'GET' | 'POST' = 'POST') =>
    app.route({
      method,
      url: `/${version}${account}${path}`,
      async handler({ call }) {
        const { member, message, reason } = attempt(call, step);
        return {
          ...member.answer,
          message,
          ...(reason && { result: false, error: { message: reason, reason } }),
        };
      },
    });

  for (const version of ['v2', 'v3']) {
    route(version, '', (member) => member.read());
    route(version, '/resetLoyaltyCard', (member) => member.unlink());
    route(version, '/requestOTP', (member) => member.sendCode(), 'GET');
  }
  route('v2', '/linkCard', (member, call) => link(member, call, true));
  route('v3', '/linkLoyaltyAccount', (member, call) => link(member, call, false));
  route('v2', '/verifyOTP', (member, call) => member.verifyOlder(field(call, 'otpValue')));
  route('v3', '/verifyOTP', (member, call) => {
    field(call, 'verifyThrough', new RegExp(`^${member.answer.loyaltyVerificationMode ?? '.+'}$`));
    return member.verify(field(call, 'otpValue'));
  });
  route('v3', '/claimLoyaltyAccount', (member) => member.claim());
  route('v3', '/createLoyaltyAccount', (member, call) =>
    call.input.mobileNumber
      ? member.link(field(call, 'mobileNumber', /^\+\d+$/), false, true)
      : member.create(),
  );

  app.post(`/v2${account}/createLoyaltyAccount`, async ({ call }) => {
    const { reason } = attempt(call, createOlder);
    return { success: !reason, error_code: reason };
  });

  app.get(`/v2${account}/getCountryRegion`, async ({ call: { language, storefront } }) => ({
    countries: { countries: Object.keys(countries).map((code) => countryAnswer(code, language)) },
    regions: {
      regions: regionAnswers(storefront.country, language),
    },
    preferedCountry: countryAnswer(storefront.country, language), // with one r
  }));

  app.post(`/v3${account}/lookup`, async ({ call }) => {
    const { accountEnquiryStatus, mobileNumber, ...found } = new LoyaltyMember(call, state).lookUp();
    return {
      ...found,
      accountEnquiryResult: accountEnquiryStatus,
      mobileNumber: mobileNumber.replace('+', ''),
    };
  });
  app.post(`/v3${account}/claim`, async ({ call }) => ({
    linkingSuccessful: !attempt(call, (member) => member.claimOwn()).reason,
  }));
  app.post(`/v3${account}/createLoyaltyAccountAsync`, async ({ call }) => ({
    accountCreationInitiated: !attempt(call, (member) => member.create(undefined, true)).reason,
  }));

  app.post<{ Body: { cardNumber?: string } }>(`/v2${account}/loyaltyPassUrl`, async (request) => {
    const record = state.part(loyaltyAccounts)(customerOf(request.call, state).uid);
    if (!record.active || record.cardNumber !== request.body.cardNumber)
      throw invalid('cardNumber', 'loyalty.card.invalid');
    const { okToAccrue, okToRedeem, result, scbCard } = record;
    const loyaltyApplePassUrl = `${originOf(request)}/passes/${record.cardNumber}.pkpass`;
    return { active: true, verifiedUser: true, okToAccrue, okToRedeem, result, scbCard, loyaltyApplePassUrl };
  });
};

export const open: Service = (app, state) => {
  /** Lays members over a customer's record, the shopper's unless another is named. */
  app.patch<{ Body: Partial<LoyaltyRecord> & { customer?: string } }>(
    '/sandbox/control/loyalty',
    async ({ body }) => {
      const { customer = shopper.email, ...change } = body;
      return Object.assign(state.part(loyaltyAccounts)(customer), change);
    },
  );
};
