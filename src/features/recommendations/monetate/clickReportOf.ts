/*
 * Translates the name of a click into the page event, and where there is one the recommendation,
 * to report for it. The lookup walks an ordered table and stops at the first row whose text occurs
 * anywhere in the name, so moving a row can change what is reported. A name that holds both 'You'
 * and 'Customers', for instance, is settled by the 'You' row.
 */
import { ClickEvents as Click } from '../ClickEvents';
import { PageTypeEvents as Page } from '../PageTypeEvents';
import { RecommendationTypes as Rail } from '../RecommendationTypes';

const area = Rail.SIMPLIFIED_AREA_SELECTOR;

/** The first row whose text a click's name holds counts. */
const rows: readonly (readonly [text: string, pageEvent: string, recommendation?: string])[] = [
  ['You', Page.YOU_MAY_LIKE_EVENT, Rail.YOU_MAY_ALSO_LIKE],
  [Page.YOU_MAY_LIKE_EVENT, Page.YOU_MAY_LIKE_EVENT, Page.YOU_MAY_LIKE_EVENT],
  [Page.MODULARLOOK_PRODUCT_CLICK, Page.MODULARLOOK_PRODUCT_CLICK, Page.MODULARLOOK_PRODUCT_CLICK],
  [Click.ADD_ALL_PRODUCTS_CTA_PDP, Click.ADD_ALL_PRODUCTS_CTA_PDP],
  ['Customers', Page.CUSTOMERS_ALSO_VIEWED_EVENT, Rail.CUSTOMERS_ALSO_VIEWED],
  [Click.LOAD_MORE_IN_MODULAR_PDP, Click.LOAD_MORE_IN_MODULAR_PDP],
  [Click.LOAD_MORE_IN_HYBRID_PDP, Click.LOAD_MORE_IN_HYBRID_PDP],
  [Click.SIMPLIFIED_AREA_SELECTOR_SELECT_CITY, Page.SIMPLIFIED_AREA_SELECTOR_SELECT_CITY, area],
  [Click.SIMPLIFIED_AREA_SELECTOR_SELECT_AREA, Page.SIMPLIFIED_AREA_SELECTOR_SELECT_AREA, area],
  [Click.SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS, Page.SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS, area],
  [Click.SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS, Page.SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS, area],
];

/** How the experience service is told of a click. */
export function clickReportOf(name: string) {
  // The match is case-sensitive and may lie anywhere in the name.
  const row = rows.find(([text]) => name.includes(text));
  // Without a matching row the result is undefined, so callers must check it first. A row of two
  // entries gives a report whose `recommendation` is undefined.
  return row && { pageEvent: row[1], recommendation: row[2] };
}
