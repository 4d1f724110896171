import { invalid } from '../refusal';
import type { Service } from '../service';

/** Services that only listen. What they hear stands in the list of received requests. */
export const open: Service = (app) => {
  app.post<{ Body: { reportingType?: string } }>('/timing/ae/en/', async ({ body }) => {
    if (!['TIME_REPORT', 'API_REPORT'].includes(body?.reportingType ?? ''))
      throw invalid('reportingType', 'A report needs its type', 'missing');
    return {};
  });
  app.post('/insights/1/events', async () => ({ status: 200, message: 'OK' }));
  app.post('/events/*', async () => ({ status: 1 }));

  /** Nobody waits, unless a test has this answered otherwise. */
  app.post('/waiting-room/run', async () => ({ state: 'Disabled', queueItToken: '' }));
};
