import type { IncomingHttpHeaders } from 'node:http';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { SandboxState } from './state';

export interface ReceivedRequest {
  readonly at: string;
  readonly method: string;
  readonly path: string;
  readonly query: unknown;
  readonly headers: IncomingHttpHeaders;
  body: unknown;
  /** Missing while the answer is under way. */
  status?: number;
}

const longest = 5000;
export const requestLog = (): ReceivedRequest[] => [];

/** The app's own files, pictures and the control door itself are no calls to a service. */
const isNoise = (path: string) => /^\/($|sandbox\/|pictures\/|_expo\/|assets\/|favicon)/.test(path);

export function recordRequests(app: FastifyInstance, state: SandboxState): void {
  const entries = new WeakMap<FastifyRequest, ReceivedRequest>();
  app.addHook('onRequest', async (request) => {
    const { method, query, headers } = request;
    const path = request.originalUrl.split('?')[0];
    if (isNoise(path)) return;
    const entry = { at: new Date().toISOString(), method, path, query, headers, body: undefined };
    entries.set(request, entry);
    const log = state.part(requestLog);
    log.push(entry);
    if (log.length > longest) log.shift();
  });
  app.addHook('preHandler', async (request) => {
    const entry = entries.get(request);
    if (entry) entry.body = request.body;
  });
  app.addHook('onResponse', async (request, reply) => {
    const entry = entries.get(request);
    if (entry) entry.status = reply.statusCode;
  });
}
