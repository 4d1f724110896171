export interface WaitingRoomEntry {
  readonly clientId: string;
  readonly eventOrAlias: string;
  readonly layoutName: string;
  readonly language: string;
}

export interface WaitingRoomResult {
  readonly state: 'Passed' | 'Disabled' | 'Unavailable';
  readonly queueToken: string;
}

export type WaitingRoomEvent = 'openingQueueView' | 'userExited';

export interface WaitingRoom {
  /** Shows the waiting room when the event has one, and ends when the shopper's turn has come. */
  run(entry: WaitingRoomEntry): Promise<WaitingRoomResult>;
  /** Gives the call that removes the listener before its event. */
  once(event: WaitingRoomEvent, listener: () => void): () => void;
}

/** The waiting-room service's own library is not part of the app yet: nobody has to wait. */
export const waitingRoom: WaitingRoom = {
  run: async () => ({ state: 'Unavailable', queueToken: '' }),
  once: () => () => undefined,
};
