export const QueueState = {
  /** The waiting room has opened, and the shopper waits in it. */
  In: 'Open',
  /** The shopper's turn has come. */
  Pass: 'Pass',
  /** The shopper left the waiting room. */
  Exit: 'Exit',
  Unavailable: 'Unavailable',
  NotRequired: 'NotRequired',
} as const;

export type QueueState = (typeof QueueState)[keyof typeof QueueState];
