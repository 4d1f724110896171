/** When a rail's flash sale runs, in milliseconds since the epoch. */
export interface RailTimer {
  /** "true" in any case of letters. */
  readonly showTimer?: string;
  readonly timerStartTime?: number;
  readonly timerEndTime?: number;
}

export const RailTimer = {
  stateAt(now: number, { showTimer, timerStartTime, timerEndTime }: RailTimer = {}) {
    if (showTimer?.toLowerCase() !== 'true' || !timerStartTime || !timerEndTime) return 'none';
    if (now < timerStartTime) return 'ahead';
    return now <= timerEndTime ? 'running' : 'expired';
  },
};
