import type { TagManager, Values } from '../VendorSdks';
import { firebase, firebaseLibrary, plainName } from './firebase';

/** What describes the shopper, a basket or an order. It says nothing by itself and goes out with the next event. */
let described: Values = {};

function send(name: string, parameters: Values): void {
  firebase.logEvent(name, parameters).catch(() => undefined);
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
    const known = { ...described, ...record };
    const isEvent = isInteraction || !!screenName;
    described = isEvent ? {} : known;
    if (isEvent) send(String(event || 'dataLayer'), { ...known, interaction: Number(isInteraction) });
  },
  async push(key, value) {
    const { getAnalytics, setUserId, setUserProperty } = firebaseLibrary();
    if (key === 'userID') await setUserId(getAnalytics(), value || null);
    else await setUserProperty(getAnalytics(), plainName(key), value || null);
  },
};
