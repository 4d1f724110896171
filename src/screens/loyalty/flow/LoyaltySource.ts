/** What was pressed. */
export type LoyaltySource =
  | 'createAccount'
  | 'createAccountContinue'
  | 'linkAccountWithCard'
  | 'linkAccountWithMobile'
  | 'requestOTP'
  | 'verifyOTP'
  | 'resendOTP'
  | 'claimAccount'
  | 'tryAnotherNumber'
  | 'tryAnotherCard'
  | 'contactUs'
  | 'help'
  | 'goBack'
  | 'close';
