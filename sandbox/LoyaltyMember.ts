import type { Call } from './commerce';
import { type Customer, customerOf } from './customers';
import { type LoyaltyRecord, linked, loyaltyAccounts, unlinked } from './loyalty';
import { caseOf, type LoyaltyCase, loyaltyCard, loyaltyCodes, loyaltyLimits } from './loyaltyNumbers';
import { exampleMobile, mobiles } from './mobiles';
import { sendMessage } from './outbox';
import { perCustomer } from './perCustomer';
import type { SandboxState } from './state';

/** The programme refuses with status 200: this becomes the `error` beside the record. */
export class ProgrammeRefusal extends Error {}

const refusals: Partial<Record<LoyaltyCase, string>> = {
  cardInUse: 'loyalty.card.already.linked',
  numberInUse: 'loyalty.link.mobile.number.already.used',
  missingNumber: 'loyalty.missing.mobile.number',
  unreachable: 'loyalty.partner.unreachable',
  cardInactive: 'loyalty.card.inactive',
  numberUnmatched: 'loyalty.account.link.mobile.number.unmatched',
};
const enquiries: Partial<Record<LoyaltyCase, string>> = {
  linksAtOnce: 'UNLINKED_ACCOUNT',
  toClaim: 'UNLINKED_ACCOUNT',
  heldByAnother: 'LINKED_ACCOUNT',
};
const barred: Partial<Record<LoyaltyCase, string>> = { inactive: 'INACTIVE', blocked: 'BLOCKED' };
const pending = ['AUTHORIZATION_PENDING', 'VERIFICATION_PENDING'];
const open = ['UNLINKED', ...pending, 'VERIFICATION_COMPLETED'];

/** What the programme remembers beside the record. Unlinking does not forget the counts. */
const attempts = () =>
  perCustomer(() => ({ invalidCards: 0, wrongCodes: 0, codes: 0, readsLeft: 0, isCreating: false }));

/** One customer's way through the linking states. Steps that end in an account give the success code. */
export class LoyaltyMember {
  private readonly customer: Customer;
  private readonly record: LoyaltyRecord;
  private readonly attempt: ReturnType<ReturnType<typeof attempts>>;
  private readonly country: string;
  /** The shop account's number, once it is verified. */
  private readonly ownNumber: string;

  constructor(call: Call, state: SandboxState) {
    this.customer = customerOf(call, state);
    this.country = call.storefront.country;
    this.record = state.part(loyaltyAccounts)(this.customer.uid);
    this.attempt = state.part(attempts)(this.customer.uid);
    const mobile = state.part(mobiles)(this.customer.uid, this.country);
    this.ownNumber = mobile.isVerified ? mobile.number : '';
  }

  /** Without a link it tells what is found under the customer's own number. */
  get answer() {
    const found = this.is('UNLINKED') && this.ownNumber ? this.lookUp() : {};
    return { ...found, ...this.record, verifiedUser: this.ownNumber !== '' };
  }

  lookUp(number = this.ownNumber) {
    const which = caseOf(number);
    const accountEnquiryStatus = enquiries[which] ?? 'NO_ACCOUNT';
    const account = accountEnquiryStatus === 'UNLINKED_ACCOUNT' && this.card(loyaltyCard(which));
    return { ...account, accountEnquiryStatus, mobileNumber: number };
  }

  /** States that pass by themselves last for so many readings. */
  read(): void {
    if (!this.is('JUST_LINKED', 'ACCOUNT_CREATION_IN_PROGRESS') || this.attempt.readsLeft-- > 0) return;
    if (this.is('JUST_LINKED')) this.record.memberLinkingStatus = 'LINKED';
    else this.openAccount();
  }

  link(number: string, isCard: boolean, isCreating = false): void {
    this.expect(...open);
    const which = caseOf(number);
    if (isCard && number !== loyaltyCard(which)) {
      if (++this.attempt.invalidCards < loyaltyLimits.invalidCards)
        throw new ProgrammeRefusal('loyalty.card.invalid');
      this.become({ ...unlinked, memberLinkingStatus: 'LOCKED_CARD_ENTRY' });
      throw new ProgrammeRefusal('loyalty.card.enquiry.limit.exceeded');
    }
    this.check(number);
    this.attempt.isCreating = isCreating;
    this.become({
      ...unlinked,
      ...((enquiries[which] || barred[which]) && this.card(loyaltyCard(which))),
      memberLinkingStatus: 'AUTHORIZATION_PENDING',
      mobileNumber: isCard ? exampleMobile(this.country).slice(0, -2) + number.slice(-2) : number,
      emailID: this.customer.uid,
      loyaltyLinkingMode: isCard ? 'CARD' : 'MOBILE',
      loyaltyVerificationMode: isCard ? 'EMAIL' : 'SMS',
    });
  }

  sendCode(): void {
    this.expect(...pending);
    if (++this.attempt.codes > loyaltyLimits.codes) this.lock();
    this.record.memberLinkingStatus = 'VERIFICATION_PENDING';
    const { loyaltyVerificationMode, emailID = '', mobileNumber = '' } = this.record;
    sendMessage(
      loyaltyVerificationMode === 'EMAIL' ? emailID : mobileNumber,
      `Your loyalty code is ${loyaltyCodes.right}`,
    );
  }

  verify(code: string): string | undefined {
    const which = this.take(code);
    if (which === 'linksAtOnce') return this.join();
    if (barred[which]) return void this.become({ ...unlinked, memberLinkingStatus: barred[which] });
    if (this.attempt.isCreating && !enquiries[which]) return this.create(this.record.mobileNumber);
    this.record.memberLinkingStatus = 'VERIFICATION_COMPLETED';
    this.record.accountEnquiryStatus = enquiries[which] ?? 'NO_ACCOUNT';
  }

  /** The older service has no step after the code: what it does not refuse is linked. */
  verifyOlder(code: string): undefined {
    const which = this.take(code);
    if (barred[which]) {
      this.become({ ...unlinked, memberLinkingStatus: barred[which] });
      throw new ProgrammeRefusal('loyalty.customer.linking.blocked');
    }
    this.join();
    this.pass('JUST_LINKED');
  }

  claim(): string {
    this.expect('UNLINKED', 'VERIFICATION_COMPLETED');
    if (this.answer.accountEnquiryStatus !== 'UNLINKED_ACCOUNT')
      throw new ProgrammeRefusal('loyalty.account.linking.failed');
    this.become(this.answer);
    return this.join();
  }

  /** The account under the customer's own number, whatever other link is half done. */
  claimOwn(): string {
    this.expect(...open);
    this.become(unlinked);
    return this.claim();
  }

  create(number = this.ownNumber, isSlow = caseOf(number) === 'slowToCreate'): string | undefined {
    this.expect(...open);
    if (!number) throw new ProgrammeRefusal('loyalty.missing.mobile.number');
    this.check(number);
    this.become({ ...unlinked, mobileNumber: number });
    if (isSlow) return void this.pass('ACCOUNT_CREATION_IN_PROGRESS');
    this.openAccount();
    return 'loyalty.sso.create.success';
  }

  /** Also a link that is complete; only a lock stays. */
  unlink(): void {
    this.expect(...open, 'LINKED', 'JUST_LINKED', 'ACCOUNT_CREATION_IN_PROGRESS');
    this.become(unlinked);
  }

  private take(code: string): LoyaltyCase {
    this.expect('VERIFICATION_PENDING');
    if (code === loyaltyCodes.expired) throw new ProgrammeRefusal('loyalty.otp.expired');
    if (code === loyaltyCodes.right) return caseOf(this.record.mobileNumber ?? '');
    if (++this.attempt.wrongCodes >= loyaltyLimits.wrongCodes) this.lock();
    throw new ProgrammeRefusal('loyalty.invalid.otp.entered');
  }

  private check(number: string): void {
    const refusal = refusals[caseOf(number)];
    if (refusal) throw new ProgrammeRefusal(refusal);
  }

  private lock(): never {
    const status = 'LOCKED_CARD_VERIFICATION';
    this.become({ ...unlinked, memberLinkingStatus: status, memberStatus: status });
    throw new ProgrammeRefusal('loyalty.otp.request.limit.exceeded');
  }

  private card(cardNumber: string) {
    const { firstName, lastName } = this.customer;
    return { cardNumber, firstName, displayName: `${firstName} ${lastName}`, tierStatus: 'Silver' };
  }

  private join(cardNumber = this.record.cardNumber ?? '', pointsAvailable = 1500): string {
    const { mobileNumber } = this.record;
    this.become({
      ...linked,
      ...this.card(cardNumber),
      emailID: this.customer.uid,
      mobileNumber,
      pointsAvailable,
    });
    return 'loyalty.sso.link.success';
  }

  private openAccount(): void {
    this.join(`629${this.customer.key}`, 0);
  }

  private pass(status: string): void {
    this.record.memberLinkingStatus = status;
    this.attempt.readsLeft = 1;
  }

  private is(...states: string[]): boolean {
    return states.includes(this.record.memberLinkingStatus);
  }

  private expect(...states: string[]): void {
    if (!this.is(...states)) throw new ProgrammeRefusal('loyalty.operation.not.permitted');
  }

  /** In place: baskets and orders hold the same record. */
  private become(next: Readonly<LoyaltyRecord>): void {
    for (const key of Object.keys(this.record)) Reflect.deleteProperty(this.record, key);
    Object.assign(this.record, next);
  }
}
