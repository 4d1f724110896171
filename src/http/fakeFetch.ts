export interface SentRequest {
  readonly method: string;
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body?: string;
}

export interface FakeAnswer {
  readonly status?: number;
  /** Anything but a text is answered as JSON. */
  readonly body?: unknown;
  readonly headers?: Record<string, string>;
}

/** For unit tests: answers all requests of the app and lists them. Without an answer a request hangs until it is cancelled. */
export function fakeFetch(
  answer: (request: SentRequest) => FakeAnswer | undefined | Promise<FakeAnswer>,
): SentRequest[] {
  const sent: SentRequest[] = [];
  const fetch = async (url: string, { signal, ...init }: RequestInit): Promise<unknown> => {
    const request = { url, ...init } as SentRequest;
    sent.push(request);
    const given = await answer(request);
    if (!given)
      await new Promise((_, fail) => signal?.addEventListener('abort', () => fail(new Error('aborted'))));
    const { status = 200, body = '', headers = {} } = given ?? {};
    const isText = typeof body === 'string';
    const type = isText ? 'text/html' : 'application/json;charset=UTF-8';
    return {
      status,
      ok: status >= 200 && status < 300,
      headers: new Map(Object.entries({ 'content-type': type, ...headers })),
      text: async () => (isText ? body : JSON.stringify(body)),
    };
  };
  globalThis.fetch = fetch as typeof globalThis.fetch;
  return sent;
}
