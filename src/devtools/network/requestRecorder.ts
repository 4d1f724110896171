import { SecretMask } from './SecretMask';

/** Its texts are masked before they are kept. */
export interface RecordedRequest {
  readonly id: number;
  readonly method: string;
  readonly url: string;
  readonly headers: string;
  readonly body: string;
  duration?: number;
  /** Without one the request got no answer. */
  status?: number;
  answerHeaders?: string;
  answer?: string;
}

const mostRequests = 200;
const longestBody = 20_000;
const requests: RecordedRequest[] = [];
let isRecording = false;
let sent = 0;

const recording =
  (send: typeof fetch): typeof fetch =>
  async (input, init) => {
    const mask = new SecretMask();
    // Cut after masking: half a record could not be read.
    const shown = (body: unknown) => mask.body(body).slice(0, longestBody);
    const record: RecordedRequest = {
      id: sent++,
      method: init?.method ?? 'GET',
      headers: mask.headers(init?.headers),
      body: shown(init?.body),
      url: mask.text(typeof input === 'string' ? input : 'url' in input ? input.url : input.href),
    };
    requests.unshift(record);
    requests.splice(mostRequests);
    const startedAt = Date.now();
    try {
      const answer = await send(input, init);
      record.status = answer.status;
      record.answerHeaders = mask.headers(answer.headers);
      answer
        .clone()
        .text()
        .then((text) => {
          record.answer = shown(text);
        })
        .catch(() => undefined); // the caller hears of a broken answer itself
      return answer;
    } finally {
      record.duration = Date.now() - startedAt;
    }
  };

/** Keeps the newest requests of this run, without their secrets. */
export const requestRecorder = {
  /** Newest first. */
  list: (): readonly RecordedRequest[] => requests,

  start(): void {
    if (isRecording) return;
    isRecording = true;
    globalThis.fetch = recording(globalThis.fetch);
  },
};
