import type { Loyalty } from '#/models/Loyalty';
import { LinkProgress } from '../flow/LinkProgress';
import type { LoyaltyFlow } from '../flow/useLoyaltyFlow';
import { LoyaltyOtpNewForm } from './LoyaltyOtpNewForm';

/** Its host asks for the first code: being drawn anew must not void the one that is on its way. */
export const LoyaltyNewOTPView = (props: { loyalty: Loyalty; flow: LoyaltyFlow }) => (
  <>
    <LinkProgress />
    <LoyaltyOtpNewForm {...props} />
  </>
);
