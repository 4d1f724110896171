import type { FastifyInstance } from 'fastify';
import type { SandboxState } from './state';

/**
 * A file in `services/` exports one or both of these: `commerce` adds routes of the commerce backend, behind
 * its checks and below its base address; `open` adds any other address. Nothing else has to be registered.
 */
export type Service = (app: FastifyInstance, state: SandboxState) => void;

export interface ServiceModule {
  readonly commerce?: Service;
  readonly open?: Service;
}
