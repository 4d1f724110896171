import type { TagManager, Values } from '../VendorSdks';
import { firebase, firebaseLibrary, plainName } from './firebase';

/** What describes the shopper, a basket or an order. It says nothing by itself and goes out with the next event. */
let described: Values = {};
/** What has just gone out with the confirmation's page: the order that follows it was made in the same way. */
let confirmed: Values = {};

function send(name: string, parameters: Values): void {
  firebase.logEvent(name, parameters).catch(() => undefined);
}

interface Purchase {
  readonly actionField: { readonly id: string; readonly revenue: number; readonly Absolutevalue: string };
  readonly products: readonly Values[];
}

/** Google Analytics counts revenue by its own event alone. */
function sendPurchase({ actionField, products }: Purchase, facts: Values): void {
  const { id, revenue, Absolutevalue } = actionField;
  const currency = Absolutevalue.slice(0, 3);
  send('purchase', { ...facts, transaction_id: id, value: revenue, currency, products });
}

/** The tag manager has no library of its own: its records go out as Firebase events, which a container listens to. */
export const firebaseTags: TagManager = {
  initialize: (containerId) => firebaseTags.push('containerId', containerId),
  pushEvent({ event, ...record }, isInteraction) {
    const { screenName, campaignName: campaign, campaignSource: source, campaignMedium: medium } = record;
    if (campaign) {
      const { campaignContent: content, campaignTerm: term } = record;
      return send('campaign_details', { campaign, source, medium, content, term });
    }
    if (!isInteraction && !screenName) {
      described = { ...described, ...record };
      return;
    }
    const { purchase } = (record.ecommerce ?? {}) as { purchase?: Purchase };
    const facts = purchase ? { ...confirmed, ...described } : described;
    send(String(event || 'dataLayer'), { ...facts, ...record, interaction: Number(isInteraction) });
    if (purchase) sendPurchase(purchase, confirmed);
    confirmed = event === 'Thank You/Landing page' ? described : {};
    described = {};
  },
  async push(key, value) {
    const { getAnalytics, setUserId, setUserProperty } = firebaseLibrary();
    if (key === 'userID') await setUserId(getAnalytics(), value || null);
    else await setUserProperty(getAnalytics(), plainName(key), value || null);
  },
};
