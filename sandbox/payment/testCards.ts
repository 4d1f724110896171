/** The number of a card decides what its bank says. Any other number that adds up is approved. */
export const testCards = {
  approved: '5555555555554444',
  /** The bank shows its 3-D secure page. */
  challenged: '4111111111111111',
  declined: '4000000000000002',
  /** Approved after some seconds. */
  slow: '4000000000000010',
  /** The order is taken, and the bank has yet to answer. */
  pending: '4000000000000028',
} as const;

/** No bank takes this security code. */
export const wrongCvv = '000';

export const bankAnswerTo = ({ bin, lastDigits }: { bin: number; lastDigits: string }) =>
  (Object.keys(testCards) as (keyof typeof testCards)[]).find(
    (kind) => testCards[kind].startsWith(String(bin)) && testCards[kind].endsWith(lastDigits),
  ) ?? 'approved';
