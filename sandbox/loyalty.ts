import { shopper } from './customers';
import { perCustomer } from './perCustomer';

export interface LoyaltyRecord {
  okToAccrue: boolean;
  okToRedeem: boolean;
  result: boolean;
  scbCard: boolean;
  memberLinkingStatus: string;
  active?: boolean;
  memberStatus?: string;
  accountEnquiryStatus?: string;
  cardNumber?: string;
  displayName?: string;
  firstName?: string;
  emailID?: string;
  mobileNumber?: string;
  pointsAvailable?: number;
  pendingPoints?: number;
  tierStatus?: string;
  loyaltyLinkingMode?: 'CARD' | 'MOBILE';
  loyaltyVerificationMode?: 'SMS' | 'EMAIL';
}

export const unlinked: Readonly<LoyaltyRecord> = {
  okToAccrue: false,
  okToRedeem: false,
  result: true,
  scbCard: false,
  memberLinkingStatus: 'UNLINKED',
};

export const linked: Readonly<LoyaltyRecord> = {
  ...unlinked,
  okToAccrue: true,
  okToRedeem: true,
  active: true,
  memberLinkingStatus: 'LINKED',
  memberStatus: 'Active',
};

const shoppersCard = {
  cardNumber: '6299123412341234',
  displayName: 'Layla Haddad',
  emailID: shopper.email,
  pointsAvailable: 2450,
  pendingPoints: 120,
  tierStatus: 'Gold',
};

/** Each customer's record. Linking (`LoyaltyMember`) and orders change it in place. */
export const loyaltyAccounts = () =>
  perCustomer(
    (customer): LoyaltyRecord =>
      customer === shopper.email ? { ...linked, ...shoppersCard } : { ...unlinked },
  );
