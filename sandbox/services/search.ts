import type { FastifyReply, FastifyRequest } from 'fastify';
import { FilterError } from '../search/filters';
import { findIndex } from '../search/findIndex';
import { runSearch } from '../search/runSearch';
import type { Service } from '../service';
import { originOf } from '../storefront';

type Fields = Readonly<Record<string, unknown>>;

class SearchRefusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Parameters come as fields, as one query text, or as both. */
function paramsOf({ params, ...fields }: Fields): Fields {
  return typeof params === 'string'
    ? { ...fields, ...Object.fromEntries(new URLSearchParams(params)) }
    : { ...fields, ...(params as Fields | undefined) };
}

const bodyOf = ({ body }: FastifyRequest): Fields =>
  (typeof body === 'string' ? JSON.parse(body) : body) ?? {};

function recordsOf(name: string) {
  const records = findIndex(name);
  if (!records) throw new SearchRefusal(404, `Index ${name} does not exist`);
  return records;
}

/** The hosted search service, as far as the app asks it. */
export const open: Service = (root) => {
  root.register(
    async (app) => {
      app.addHook('preHandler', async ({ headers, query }) => {
        const given = { ...headers, ...(query as Fields) };
        if (!given['x-algolia-application-id'] || !given['x-algolia-api-key'])
          throw new SearchRefusal(403, 'Invalid Application-ID or API key');
      });
      app.setErrorHandler((error: Error, _request, reply: FastifyReply) => {
        const isBadInput = error instanceof FilterError || error instanceof SyntaxError;
        const status = error instanceof SearchRefusal ? error.status : isBadInput ? 400 : 500;
        if (status === 500) console.error(error);
        return reply.code(status).send({ message: error.message, status });
      });

      const search = (index: string, fields: Fields, request: FastifyRequest) =>
        runSearch(index, recordsOf(index), paramsOf(fields), originOf(request));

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
            const record = recordsOf(indexName).find((known) => known.objectID === objectID);
            return record ? { ...record.attributes(originOf(request)), objectID } : null;
          }),
        };
      });
    },
    { prefix: '/search/1/indexes' },
  );
};
