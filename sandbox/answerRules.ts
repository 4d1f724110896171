import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { errorBody, invalid } from './refusal';
import type { SandboxState } from './state';

/** How a test changes answers: `path` is a regular expression for path and query. */
export interface AnswerRule {
  readonly path: string;
  readonly method?: string;
  /** Milliseconds before the answer. */
  readonly delay?: number;
  /** Answer with this status instead; without a body it is an error body. */
  readonly status?: number;
  readonly body?: unknown;
  /** Cut the connection, as a broken network does. */
  readonly drop?: boolean;
  /** Do what was asked, and cut the connection before the answer. */
  readonly loseAnswer?: boolean;
  /** How many requests it holds for; without it, until the rules are removed. */
  times?: number;
}

export const answerRules = (): AnswerRule[] => [];

export function checkRule(rule: AnswerRule): AnswerRule {
  if (typeof rule?.path !== 'string') throw invalid('path', 'A rule needs a path', 'missing');
  try {
    new RegExp(rule.path);
  } catch {
    throw invalid('path', `"${rule.path}" is no regular expression`);
  }
  return rule;
}

export function applyAnswerRules(app: FastifyInstance, state: SandboxState): void {
  const unanswered = new WeakSet<FastifyRequest>();
  app.addHook('onSend', async (request) => {
    if (unanswered.has(request)) request.raw.socket.destroy();
  });
  app.addHook('preHandler', async (request, reply) => {
    const url = request.originalUrl;
    if (url.startsWith('/sandbox/')) return;
    const rule = state
      .part(answerRules)
      .find(
        ({ path, method = request.method, times = 1 }) =>
          times > 0 && method === request.method && new RegExp(path).test(url),
      );
    if (!rule) return;
    if (rule.times !== undefined) rule.times -= 1;
    if (rule.delay) await wait(rule.delay);
    if (rule.loseAnswer) unanswered.add(request);
    if (rule.drop) {
      reply.hijack();
      // Not the request: once its body is read, destroying it leaves the line open.
      request.raw.socket.destroy();
      return;
    }
    if (rule.status === undefined && rule.body === undefined) return;
    const status = rule.status ?? 200;
    return reply
      .code(status)
      .send(
        rule.body ?? (status < 400 ? {} : errorBody('SandboxError', `Failing with ${status} on request`)),
      );
  });
}
