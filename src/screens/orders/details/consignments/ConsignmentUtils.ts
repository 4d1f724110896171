const ConsignmentProgressStatus = {
  OrderStatusPlaced: 'Placed',
  OrderStatusProcessing: 'Processing',
  OrderStatusShipped: 'Shipped',
  OrderStatusDelivered: 'Delivered',
  OrderStatusReadyToCollect: 'ReadyForCollection',
  OrderStatusCollected: 'Collected',
  OrderStatusCancelled: 'Cancelled',
  OrderStatusReturned: 'Returned',
} as const;

export type Progress = (typeof ConsignmentProgressStatus)[keyof typeof ConsignmentProgressStatus];

export const ConsignmentStatusDisplayState = { done: 0, next: 1, later: 2 } as const;

export const ConsignmentUtils = {
  consignmentProgressStatus: (text: string): Progress =>
    Object.values(ConsignmentProgressStatus).find((known) => known === text) ?? 'Placed',

  totalStatusesForOrderType: (isClickCollect: boolean): readonly Progress[] =>
    isClickCollect
      ? ['Placed', 'Processing', 'ReadyForCollection', 'Collected']
      : ['Placed', 'Processing', 'Shipped', 'Delivered'],

  /** Cancelled or returned: there is no next step, only this word. */
  takenBack: (text: string) =>
    (['cancelled', 'returned'] as const).find((word) => word === text.toLowerCase()),

  /** A progress that is none of the steps, such as "Cancelled", has reached none of them. */
  displayState(place: number, progress: Progress, steps: readonly Progress[]) {
    const { done, next, later } = ConsignmentStatusDisplayState;
    const reached = steps.indexOf(progress);
    if (place <= reached) return done;
    return place === reached + 1 ? next : later;
  },
};
