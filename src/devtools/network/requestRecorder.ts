import { redact } from '#/http/redact';

export interface RecordedRequest {
  readonly id: number;
  readonly method: string;
  readonly url: string;
  readonly startedAt: number;
  duration?: number;
  /** Without one the request got no answer. */
  status?: number;
  answer?: string;
}

const mostRequests = 200;
const longestAnswer = 20_000;
const requests: RecordedRequest[] = [];
let isRecording = false;
let sent = 0;

async function textOf(answer: Response): Promise<string> {
  const text = await answer.text();
  try {
    return JSON.stringify(redact(JSON.parse(text)), null, 2);
  } catch {
    return redact(text);
  }
}

/** Keeps the newest requests of this run, without credentials. */
export const requestRecorder = {
  /** Newest first. */
  list: (): readonly RecordedRequest[] => requests,

  start(): void {
    if (isRecording) return;
    isRecording = true;
    const send = globalThis.fetch;
    globalThis.fetch = async (input, init) => {
      const url = typeof input === 'string' ? input : 'url' in input ? input.url : input.href;
      const record: RecordedRequest = {
        id: sent++,
        method: init?.method ?? 'GET',
        url: redact(url),
        startedAt: Date.now(),
      };
      requests.unshift(record);
      requests.splice(mostRequests);
      try {
        const answer = await send(input, init);
        record.status = answer.status;
        textOf(answer.clone()).then(
          (text) => {
            record.answer = text.slice(0, longestAnswer); // only now: cut JSON could not be redacted
          },
          () => undefined,
        );
        return answer;
      } finally {
        record.duration = Date.now() - record.startedAt;
      }
    };
  },
};
