interface ReceivedRequest {
  readonly method: string;
  readonly path: string;
  readonly headers: Readonly<Record<string, string>>;
}

/** What a journey asks of its sandbox. */
export class SandboxControl {
  constructor(private readonly origin: string) {}

  reset = () => this.call('POST', '/reset');
  expireTokens = () => this.call('POST', '/expire-tokens');
  refuseRefresh = (refuse = true) => this.call('POST', '/refuse-refresh', { refuse });
  changeVersion = (change: object) => this.call('PATCH', '/version', change);
  changeConfiguration = (change: object) => this.call('PATCH', '/configuration', change);
  /** Delays or fails what matches from now on. */
  answer = (rule: { path: string; status?: number; delay?: number; body?: unknown; times?: number }) =>
    this.call('POST', '/answers', rule);
  answerAsUsual = () => this.call('DELETE', '/answers');
  forgetRequests = () => this.call('DELETE', '/requests');
  requests = (path = '') =>
    this.call('GET', `/requests?path=${encodeURIComponent(path)}`) as Promise<readonly ReceivedRequest[]>;

  private async call(method: string, path: string, body?: unknown): Promise<unknown> {
    const answer = await fetch(`${this.origin}/sandbox/control${path}`, {
      method,
      ...(body !== undefined && {
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(body),
      }),
    });
    if (!answer.ok) throw new Error(`The sandbox refused ${method} ${path}: ${await answer.text()}`);
    return answer.json();
  }
}
