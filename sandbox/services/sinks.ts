import { invalid } from '../refusal';
import type { Service } from '../service';

type Insight = Partial<Record<'eventType' | 'eventName' | 'index' | 'userToken' | 'queryID', string>> &
  Partial<Record<'objectIDs' | 'positions', unknown[]>>;

/** A click after a search names a position for each of its products. */
const isComplete = ({ eventType, eventName, index, userToken, queryID, objectIDs, positions }: Insight) =>
  eventName &&
  index &&
  userToken &&
  objectIDs?.length &&
  queryID !== '' &&
  (eventType === 'conversion' ||
    (eventType === 'click' && (!queryID || positions?.length === objectIDs.length)));

/** Services that only listen. What they hear stands in the list of received requests. */
export const open: Service = (app) => {
  app.post<{ Body: { reportingType?: string } }>('/timing/ae/en/', async ({ body }) => {
    if (!['TIME_REPORT', 'API_REPORT'].includes(body?.reportingType ?? ''))
      throw invalid('reportingType', 'A report needs its type', 'missing');
    return {};
  });
  app.post<{ Body: { events?: Insight[] } }>('/insights/1/events', async ({ headers, body }, reply) => {
    if (!headers['x-algolia-api-key'] || !headers['x-algolia-application-id'])
      return reply.code(401).send({ status: 401, message: 'Invalid credentials' });
    if (!body?.events?.length || !body.events.every(isComplete))
      return reply.code(422).send({ status: 422, message: 'An event is incomplete' });
    return { status: 200, message: 'OK' };
  });
  app.post('/events/*', async () => ({ status: 1 }));
};
