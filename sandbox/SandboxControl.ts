import type { AnswerRule } from './answerRules';
import type { ExperimentSwitches } from './personalisation/ExperimentBook';
import type { ReceivedRequest } from './requestLog';

/** What a journey or a workflow test asks of its sandbox. */
export class SandboxControl {
  constructor(readonly origin: string) {}

  reset = () => this.call('POST', '/reset');
  expireTokens = () => this.call('POST', '/expire-tokens');
  refuseRefresh = (refuse = true) => this.call('POST', '/refuse-refresh', { refuse });
  changeVersion = (change: object) => this.call('PATCH', '/version', change);
  changeConfiguration = (change: object) => this.call('PATCH', '/configuration', change);
  /** Puts every shopper into these groups, from the next decision on: `{ newPLP: 'off', TABBY: 'hidden' }`. */
  experiments = (switches: ExperimentSwitches) => this.call('PATCH', '/experiments', switches);
  /** Delays or fails what matches from now on. */
  answer = (rule: AnswerRule) => this.call('POST', '/answers', rule);
  answerAsUsual = () => this.call('DELETE', '/answers');
  forgetRequests = () => this.call('DELETE', '/requests');
  requests = (path = '') =>
    this.call<readonly ReceivedRequest[]>('GET', `/requests?path=${encodeURIComponent(path)}`);

  /** Any address of the control door: each service adds its own. */
  async call<T = unknown>(method: string, path: string, body?: unknown): Promise<T> {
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
