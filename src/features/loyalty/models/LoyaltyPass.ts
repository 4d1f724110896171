import { flag, model, required, text } from '#/utils/model';

/** The programme card for the phone's wallet. */
export class LoyaltyPass extends model('LoyaltyPass', {
  active: required(flag('active')),
  loyaltyApplePassUrl: required(text('loyaltyApplePassUrl')),
  okToAccrue: required(flag('okToAccrue')),
  okToRedeem: required(flag('okToRedeem')),
  result: required(flag('result')),
  scbCard: required(flag('scbCard')),
  verifiedUser: required(flag('verifiedUser')),
}) {}
