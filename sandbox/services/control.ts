import type { FastifyRequest } from 'fastify';
import { type AnswerRule, answerRules, checkRule } from '../answerRules';
import { requestLog } from '../requestLog';
import type { Service } from '../service';
import { tokenBook } from '../tokens';
import { configurationChanges } from './configuration';

const bodyOf = (request: FastifyRequest) => (request.body ?? {}) as Record<string, unknown>;

/** The door for tests and for trying things out by hand. */
export const open: Service = (root, state) => {
  root.register(
    async (app) => {
      app.post('/reset', async () => {
        state.reset();
        return {};
      });

      app.post('/expire-tokens', async () => {
        state.part(tokenBook).expireAll();
        return {};
      });
      app.post('/refuse-refresh', async (request) => {
        state.part(tokenBook).refusesRefresh = bodyOf(request).refuse !== false;
        return {};
      });

      for (const file of ['version', 'configuration'] as const)
        app.patch(`/${file}`, async (request) => {
          state.part(configurationChanges)[file].push(bodyOf(request));
          return {};
        });

      app.get('/answers', async () => state.part(answerRules));
      app.post('/answers', async (request) => {
        const rules = state.part(answerRules);
        rules.push(...[request.body as AnswerRule | AnswerRule[]].flat().map(checkRule));
        return rules;
      });
      app.delete('/answers', async () => state.part(answerRules).splice(0));

      app.get<{ Querystring: { path?: string; method?: string } }>('/requests', async ({ query }) => {
        const path = new RegExp(query.path ?? '');
        return state
          .part(requestLog)
          .filter((entry) => path.test(entry.path) && (!query.method || entry.method === query.method));
      });
      app.delete('/requests', async () => {
        state.part(requestLog).splice(0);
        return {};
      });
    },
    { prefix: '/sandbox/control' },
  );
};
