import { railsItem } from '../personalisation/feeds';
import { knownProducts, recommend } from '../personalisation/recommend';
import { viewHistory } from '../personalisation/viewHistory';
import type { Service } from '../service';
import { findStorefront, originOf } from '../storefront';

type Query = Readonly<Record<string, string | undefined>>;

/** What each event must name besides the caller. */
const events: Readonly<Record<string, readonly string[]>> = {
  'userlogged.sbs': [],
  'visited.sbs': ['item'],
  'updateshoppingcart.sbs': ['item'],
  'clickedrecommendation.sbs': ['item', 'tpl'],
  'purchased.sbs': ['orderid'],
};

const accepted = { code: 0, description: 'OK' };

/** The service refuses in the body of a successful answer. */
function refusalOf(query: Query, needed: readonly string[]) {
  const missing = ['apid', 'user', ...needed].find((name) => !query[name]);
  return missing && { result: { code: 1, description: `Parameter ${missing} is required` } };
}

/** The rails service of India. It learns from the events: Home's rail shows what the shopper has seen. */
export const open: Service = (app, state) => {
  app.get<{ Querystring: Query }>('/recommendations/api2/recs/item/get.sbs', async (request) => {
    const { user = '', item, amount, tpl = '' } = request.query;
    const storefront = findStorefront('in', 'orvella');
    const viewed = state.part(viewHistory).of(user);
    const kind = tpl.endsWith('PROD-2') ? 'customers_also_viewed' : 'you_may_also_like';
    const products = tpl.includes('_HOME-')
      ? knownProducts(storefront, viewed)
      : recommend(storefront, kind, { codes: item?.split(',') ?? viewed });
    const recommendations = products
      .slice(0, Number(amount) || 8)
      .map((product) => railsItem(product, { storefront, language: 'en', origin: originOf(request) }));
    return (
      refusalOf(request.query, ['tpl']) || {
        result: { ...accepted, reqId: crypto.randomUUID(), tpl, recommendations },
      }
    );
  });

  for (const [type, needed] of Object.entries(events))
    app.get<{ Querystring: Query }>(`/recommendations/api2/event/${type}`, async ({ query }) => {
      if (type === 'visited.sbs' && query.user && query.item)
        state.part(viewHistory).add(query.user, [query.item]);
      return refusalOf(query, needed) || { result: accepted };
    });
};
