import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import { GAActions } from '#/events/GAActions';
import { GALabel } from '#/events/GALabel';
import type { StoreModel } from '#/models/StoreModel';

const event = (eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event: ConfigHelper.getCategoryName(), eventLabel, eventAction });

export const storeLocatorEvents = {
  opened: () => [
    AnalyticsActions.trackScreenName({ ga: GA.storeLocator, cs: CS.storeLocator }),
    event(GAActions.storeImpression, GALabel.storeLocator),
  ],
  storePressed: ({ displayName, address }: StoreModel) =>
    event(GAActions.storeClicked, `${displayName}, ${address.formattedAddress}`),
};
