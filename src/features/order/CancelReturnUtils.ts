const EntryCancelReturnStatus = {
  Cancelled: 'C',
  CancelInProgress: 'CI',
  CancelEligible: 'CE',
  Returned: 'R',
  ReturnInProgress: 'RI',
  ReturnEligible: 'RE',
} as const;

const GiftCardEntryCancelReturnStatus = {
  ActivationFailed: 'ACTIVATION_FAILED',
  Fulfilled: 'FULFILLED',
  InProgress: 'IN_PROGRESS',
} as const;

const knownOr =
  <Code extends string>(table: Record<string, Code>, otherwise: NoInfer<Code>) =>
  (code?: string): Code =>
    Object.values(table).find((known) => known === code) ?? otherwise;

const isReturnAllowedFor = (code: string) => code === EntryCancelReturnStatus.ReturnEligible;
const isCancellationAllowedFor = (code: string) => code === EntryCancelReturnStatus.CancelEligible;

/** What the status of an order's line lets it show, and whether it can be cancelled or returned. */
export const CancelReturnUtils = {
  EntryCancelReturnStatus,
  GiftCardEntryCancelReturnStatus,
  /** The reason that asks for a note, as the backend spells it. */
  reasonNotListed: 'ResonNotListed',

  entryCancelReturnStatus: knownOr(EntryCancelReturnStatus, EntryCancelReturnStatus.Cancelled),
  shouldShowStatus: (code: string): boolean => !isReturnAllowedFor(code) && !isCancellationAllowedFor(code),
  isReturnAllowedFor,
  isCancellationAllowedFor,
  isCancellationReturnAllowedFor: (code: string, mode?: string): boolean =>
    (mode === 'cancel' && isCancellationAllowedFor(code)) || (mode === 'return' && isReturnAllowedFor(code)),
  /** Asked for, or done already. */
  isTaken: (code: string, isReturn: boolean): boolean =>
    (isReturn ? ['RI', 'R'] : ['CI', 'C']).includes(code),

  giftCardEntryCancelReturnStatus: knownOr(
    GiftCardEntryCancelReturnStatus,
    GiftCardEntryCancelReturnStatus.InProgress,
  ),
  shouldShowGiftCardStatus: (state?: string): boolean => state !== GiftCardEntryCancelReturnStatus.Fulfilled,
};
