import type { TagManager } from '../VendorSdks';
import { firebase, firebaseLibrary, plainName } from './firebase';

/** The tag manager has no library of its own: its records go out as Firebase events, which a container listens to. */
export const firebaseTags: TagManager = {
  initialize: (containerId) => firebaseTags.push('containerId', containerId),
  pushEvent({ event, ...record }, isInteraction) {
    firebase
      .logEvent(String(event || 'dataLayer'), { ...record, interaction: Number(isInteraction) })
      .catch(() => undefined);
  },
  async push(key, value) {
    const { getAnalytics, setUserId, setUserProperty } = firebaseLibrary();
    if (key === 'userID') await setUserId(getAnalytics(), value || null);
    else await setUserProperty(getAnalytics(), plainName(key), value || null);
  },
};
