import { Loyalty } from '#/models/Loyalty';
import { getErrorDetails } from './error/getErrorDetails';
import { loyaltyScreenNames } from './flow/loyaltyScreenNames';
import { hubRules } from './hub/hubRules';

/** "STATE ENQUIRY MODE" */
function record(written: string): Loyalty {
  const [memberLinkingStatus, accountEnquiryStatus = '', loyaltyLinkingMode = ''] = written.split(' ');
  return new Loyalty({ memberLinkingStatus, accountEnquiryStatus, loyaltyLinkingMode });
}

test.each([
  ['UNLINKED', 'landing', 'landing page'],
  ['VERIFICATION_PENDING', 'code', 'phone otp verification'],
  ['VERIFICATION_COMPLETED UNLINKED_ACCOUNT', 'claim', 'Velora found'],
  ['VERIFICATION_COMPLETED NO_ACCOUNT', 'error', 'Velora not found'],
  ['VERIFICATION_COMPLETED LINKED_ACCOUNT CARD', 'error', 'Velora card already in use'],
  ['VERIFICATION_COMPLETED LINKED_ACCOUNT', 'error', 'Velora mobile already in use'],
  ['VERIFICATION_COMPLETED', 'error', 'Error'],
  ['ACCOUNT_CREATION_IN_PROGRESS', 'error', 'success'],
  ['BLOCKED NO_ACCOUNT', 'error', 'Error'],
  ['JUST_LINKED', 'confirmation', 'Error'],
  ['constructor', 'error', 'Error'],
])('for %s the hub shows its %s, as "%s"', (written, body, name) => {
  expect(hubRules.body(record(written))).toBe(body);
  expect(loyaltyScreenNames.hub(record(written), '')).toBe(`Loyalty/${name}`);
});

test.each([
  ['UNLINKED', 'AUTHORIZATION_PENDING', 'code'],
  ['AUTHORIZATION_PENDING', 'VERIFICATION_PENDING', undefined],
  ['VERIFICATION_PENDING', 'VERIFICATION_COMPLETED NO_ACCOUNT', 'found'],
  ['VERIFICATION_PENDING NO_ACCOUNT', 'VERIFICATION_COMPLETED NO_ACCOUNT', 'reload'],
  ['VERIFICATION_PENDING', 'JUST_LINKED', 'reload'],
  ['UNLINKED', 'LOCKED_CARD_ENTRY', 'reload'],
  ['UNLINKED', 'SOMETHING_NEW', undefined],
])('in the hub, from %s an answer %s leads to: %s', (own, answer, next) =>
  expect(hubRules.afterAnswer(record(own), record(answer))).toBe(next),
);

test.each([
  ['', 'loyalty.missing.mobile.number', 'InfoMissing', 'contactUs tryAnotherNumber createAccount'],
  ['LINKED', 'loyalty.card.already.linked', 'CardNumberError', 'contactUs tryAnotherCard'],
  ['', 'a.new.reason', 'Unreachable', 'contactUs'],
  ['', '', 'Unreachable', 'contactUs'],
  ['SOMETHING_NEW NO_ACCOUNT', '', 'Unreachable', 'contactUs'],
  ['LOCKED_CARD_ENTRY', '', 'LockedEntry', 'contactUs'],
  ['ACCOUNT_CREATION_IN_PROGRESS', '', 'CreationInProgress', 'goBack'],
  ['UNLINKED LINKED_ACCOUNT', '', 'MobileNumberInUse', 'contactUs'],
  ['VERIFICATION_COMPLETED LINKED_ACCOUNT', '', 'MobileNumberErrorAlready', 'tryAnotherNumber contactUs'],
  ['VERIFICATION_COMPLETED NO_ACCOUNT', '', 'DoesNotExist', 'createAccount tryAnotherNumber'],
])(
  'the record "%s" with the reason "%s" is explained as %s, with a way on',
  (written, reason, texts, ways) => {
    const details = getErrorDetails(written ? record(written) : undefined, reason);
    expect(details.texts).toContain(texts);
    expect(details.buttons.map(({ source }) => source).join(' ')).toBe(ways);
  },
);
