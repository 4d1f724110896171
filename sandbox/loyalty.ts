import { shopper } from './customers';
import { perCustomer } from './perCustomer';

const unlinked = {
  okToAccrue: false,
  okToRedeem: false,
  result: true,
  scbCard: false,
  memberLinkingStatus: 'UNLINKED',
};

const linked = {
  ...unlinked,
  okToAccrue: true,
  okToRedeem: true,
  active: true,
  memberLinkingStatus: 'LINKED',
  memberStatus: 'Active',
  cardNumber: '6299123412341234',
  displayName: 'Layla Haddad',
  emailID: shopper.email,
  pointsAvailable: 2450,
  pendingPoints: 120,
  tierStatus: 'Gold',
};

export const loyaltyAccounts = () =>
  perCustomer((customer) => ({ ...(customer === shopper.email ? linked : unlinked) }));
