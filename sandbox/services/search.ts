import type { FastifyReply, FastifyRequest } from 'fastify';
import { findIndex } from '../search/findIndex';
import { runSearch } from '../search/runSearch';
import { SearchRefusal } from '../search/SearchRefusal';
import { type SearchSettings, searchSettings } from '../search/searchSettings';
import type { Service } from '../service';
import { originOf } from '../storefront';

type Fields = Readonly<Record<string, unknown>>;

/** Parameters come as fields, as one query text, or as both. */
function paramsOf({ params, ...fields }: Fields): Fields {
  return typeof params === 'string'
    ? { ...fields, ...Object.fromEntries(new URLSearchParams(params)) }
    : { ...fields, ...(params as Fields | undefined) };
}

const bodyOf = ({ body }: FastifyRequest): Fields =>
  (typeof body === 'string' ? JSON.parse(body) : body) ?? {};

/** The hosted search service, as far as the app asks it. */
export const open: Service = (root, state) => {
  root.post<{ Body: SearchSettings }>('/sandbox/control/search', async ({ body }) =>
    Object.assign(state.part(searchSettings), body),
  );

  root.register(
    async (app) => {
      app.addHook('preHandler', async ({ headers, query }) => {
        const given = { ...headers, ...(query as Fields) };
        if (!given['x-algolia-application-id'] || !given['x-algolia-api-key'])
          throw new SearchRefusal(403, 'Invalid Application-ID or API key');
      });
      app.setErrorHandler((error: Error, _request, reply: FastifyReply) => {
        const status =
          error instanceof SearchRefusal ? error.status : error instanceof SyntaxError ? 400 : 500;
        if (status === 500) console.error(error);
        return reply.code(status).send({ message: error.message, status });
      });

      const search = (index: string, fields: Fields, request: FastifyRequest) =>
        runSearch(findIndex(index, state), paramsOf(fields), originOf(request), state.part(searchSettings));

      app.post<{ Params: { index: string } }>('/:index/query', async (request) =>
        search(request.params.index, bodyOf(request), request),
      );
      app.post('/:all/queries', async (request) => {
        const { requests = [] } = bodyOf(request) as { requests?: Fields[] };
        return {
          results: requests.map(({ indexName, ...fields }) => search(String(indexName), fields, request)),
        };
      });
      app.post('/:all/objects', async (request) => {
        const { requests = [] } = bodyOf(request) as { requests?: { indexName: string; objectID: string }[] };
        return {
          results: requests.map(({ indexName, objectID }) => {
            const record = findIndex(indexName, state).records.find((known) => known.objectID === objectID);
            return record ? { ...record.attributes(originOf(request)), objectID } : null;
          }),
        };
      });
    },
    { prefix: '/search/1/indexes' },
  );
};
