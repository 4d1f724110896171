import { ConfigHelper } from '#/config/ConfigHelper';
import { ApiClient } from '#/http/ApiClient';
import { deviceInfo } from '#/platform/device/deviceInfo';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { withDeadline } from '#/utils/withDeadline';

export interface WaitingRoomEntry {
  readonly clientId: string;
  readonly eventOrAlias: string;
  readonly layoutName: string;
  readonly language: string;
}

export interface WaitingRoomResult {
  readonly state: 'Passed' | 'Exited' | 'Disabled' | 'Unavailable';
  readonly queueToken: string;
}

export type WaitingRoomEvent = 'openingQueueView' | 'userExited';

/** The service's page, in which somebody waits. */
export interface WaitingRoomPage {
  readonly url: string;
  readonly userAgent: string | undefined;
  /** The second one may have the first one's address, and has to load all the same. */
  readonly session: number;
  /** Told where the page wants to go, and where it is: some addresses end the wait. False keeps it where it is. */
  readonly follow: (url: string) => boolean;
  readonly come: () => void;
  readonly fail: () => void;
}

/** Either may be missing. */
interface Answer {
  readonly QueueitToken?: string | null;
  readonly QueueUrl?: string | null;
}

const longestCall = 8000;
const longestLoad = 30_000;
/** Who was let in does not wait again for so long. */
const admission = 20 * 60_000;

const nobodyWaits: WaitingRoomResult = { state: 'Disabled', queueToken: '' };
const failed: WaitingRoomResult = { state: 'Unavailable', queueToken: '' };
const left: WaitingRoomResult = { state: 'Exited', queueToken: '' };

let shown: WaitingRoomPage | undefined;
const watchers = new Set<() => void>();
const show = (page: WaitingRoomPage | undefined) => {
  shown = page;
  for (const watcher of watchers) watcher();
};

const listeners = new Map<WaitingRoomEvent, Set<() => void>>();
function fire(event: WaitingRoomEvent): void {
  const told = listeners.get(event) ?? [];
  listeners.delete(event);
  for (const listener of told) listener();
}

async function enqueue({ clientId, eventOrAlias, layoutName, language }: WaitingRoomEntry) {
  const [userId, userAgent] = await Promise.all([DeviceUtils.getDeviceId(), deviceInfo.userAgent()]);
  const baseUrl = ConfigHelper.getServiceAddress('waitingRoom') || `https://${clientId}.queue-it.net`;
  const { QueueitToken, QueueUrl } = await new ApiClient({ baseUrl }).request<Answer>({
    method: 'POST',
    url: `/api/mobileapp/queue/${clientId}/${eventOrAlias}/enqueue`,
    params: { userId },
    headers: { 'Content-Type': 'application/json' },
    data: {
      userId,
      userAgent,
      sdkVersion: DeviceUtils.getAppVersionRaw(),
      layoutName: layoutName || undefined,
      language: language || undefined,
    },
  });
  const url = QueueUrl && `${QueueUrl}${QueueUrl.includes('?') ? '&' : '?'}userId=${userId}`;
  return { token: QueueitToken ?? '', url, userAgent };
}

const hostOf = (url: string) => /^https?:\/\/([^/?#]+)/i.exec(url)?.[1].toLowerCase();

/** What ends the page that began at `start`. The turn's own address lies on another host. */
function endOf(url: string, start: string): WaitingRoomResult | 'anew' | undefined {
  const turn = /[?&]queueittoken=([^&#]*)/i.exec(url);
  if (turn) return { state: 'Passed', queueToken: turn[1] };
  if (/^queueit:\/\/restartsession/i.test(url)) return 'anew';
  const isElsewhere = (hostOf(url) ?? hostOf(start)) !== hostOf(start);
  return isElsewhere || /^queueit:\/\/close/i.test(url) ? left : undefined;
}

const waitIn = (page: Pick<WaitingRoomPage, 'url' | 'userAgent' | 'session'>) =>
  new Promise<WaitingRoomResult | 'anew'>((resolve) => {
    // Not in the view: behind an open sheet, an iPhone draws none.
    const delay = setTimeout(resolve, longestLoad, failed);
    const come = () => clearTimeout(delay);
    const end = (result: WaitingRoomResult | 'anew') => {
      come();
      resolve(result);
    };
    show({
      ...page,
      come,
      fail: () => end(failed),
      follow(url) {
        const result = endOf(url, page.url);
        if (result) end(result);
        return !result && !url.includes('/what-is-this.html');
      },
    });
    fire('openingQueueView');
  });

async function queue(entry: WaitingRoomEntry): Promise<WaitingRoomResult> {
  for (const session of [1, 2]) {
    const { token, url, userAgent } = await withDeadline(enqueue(entry), longestCall);
    if (token.includes('~rt_safetynet~')) return { state: 'Passed', queueToken: token };
    if (!url || /~rt_(disabled|afterevent|idle)~/.test(token)) return nobodyWaits;
    const result = await waitIn({ url, userAgent, session });
    if (result !== 'anew') return result;
  }
  // A page that gets no cookies would begin anew for ever.
  return failed;
}

async function admit(entry: WaitingRoomEntry): Promise<WaitingRoomResult> {
  const key = `${LocalStorageKeys.LET_IN_AT}/${entry.clientId}/${entry.eventOrAlias}`;
  const letInAt = await LocalStorage.get<number>(key);
  if (letInAt && Date.now() - letInAt < admission) return nobodyWaits;
  let result = failed;
  try {
    result = await queue(entry);
  } finally {
    if (result !== nobodyWaits) void LocalStorage.keep(key, Date.now());
  }
  return result;
}

let wait: Promise<WaitingRoomResult> | undefined;

/** The waiting-room service, by its calls and its page. No failure keeps anybody out. */
export const waitingRoom = {
  /** The page to show over the whole app. */
  page: () => shown,
  subscribe(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },

  /** Ends when the shopper may go on. Whoever asks meanwhile shares the wait. */
  run(entry: WaitingRoomEntry): Promise<WaitingRoomResult> {
    wait ??= admit(entry)
      .finally(() => {
        wait = undefined;
        show(undefined);
      })
      .then((result) => {
        if (result === left) fire('userExited');
        return result;
      });
    return wait;
  },
  /** Gives the call that removes the listener before its event. */
  once(event: WaitingRoomEvent, listener: () => void): () => void {
    const waiting = listeners.get(event) ?? new Set();
    listeners.set(event, waiting.add(listener));
    return () => waiting.delete(listener);
  },
};
