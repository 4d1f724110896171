import type { WaitingRoom, WaitingRoomEvent, WaitingRoomResult } from './waitingRoom';

const stepLength = 1000;
const listeners = new Map<WaitingRoomEvent, Set<() => void>>();

function fire(event: WaitingRoomEvent): void {
  const waiting = [...(listeners.get(event) ?? [])];
  listeners.delete(event);
  for (const listener of waiting) listener();
}

/** The browser plays a waiting room by its address: `?waitingRoom=openingQueueView,Passed`. Without that it is off. */
const script = new URLSearchParams(location.search).get('waitingRoom')?.split(',') ?? ['Disabled'];

export const waitingRoom: WaitingRoom = {
  async run() {
    const state = script.at(-1) as WaitingRoomResult['state'];
    for (const event of script.slice(0, -1)) {
      fire(event as WaitingRoomEvent);
      await new Promise((resolve) => setTimeout(resolve, stepLength));
    }
    return { state, queueToken: state === 'Passed' ? 'played' : '' };
  },
  once(event, listener) {
    const waiting = listeners.get(event) ?? new Set();
    listeners.set(event, waiting.add(listener));
    return () => waiting.delete(listener);
  },
};
