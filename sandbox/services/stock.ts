import { stockBook } from '../catalogue/stockBook';
import type { Service } from '../service';

export const open: Service = (app, state) => {
  /** Without a level the goods are sold out. */
  app.post<{ Body: { code: string; level?: number } }>('/sandbox/control/stock', async ({ body }) => {
    state.part(stockBook).set(body.code, body.level ?? 0);
    return {};
  });
};
