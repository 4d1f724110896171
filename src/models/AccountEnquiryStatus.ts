/** What a look-up of the customer's number or card found. */
export const AccountEnquiryStatus = {
  LinkedAccount: 'LINKED_ACCOUNT',
  UnLinkedAccount: 'UNLINKED_ACCOUNT',
  NoAccount: 'NO_ACCOUNT',
} as const;
