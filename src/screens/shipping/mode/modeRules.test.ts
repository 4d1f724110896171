import { StoreModel } from '#/models/StoreModel';
import type { CollectionPlace } from './CollectionPlace';
import { collectionPanelOf, type Layout, layoutOf, type Mode, type Offer, openingMode } from './modeRules';

const nothing: Offer = { hasStores: false, hasPickUpPoints: false };
const stores = { ...nothing, hasStores: true };
const points = { ...nothing, hasPickUpPoints: true };

test.each<[Offer, string, boolean, Layout, Mode | undefined]>([
  [nothing, '', true, 'ios', 'home'],
  [nothing, '', false, 'android', undefined],
  [stores, 'fodel_ui_variant_1', true, 'ios', 'store'],
  [points, 'fodel_old_ui_variant', false, 'android', undefined],
  [points, 'fodel_ui_variant_1', false, 'threeTab', 'store'],
  [points, 'fodel_ui_variant_2', false, 'twoTab', 'store'],
])('%j in group "%s", on iOS %s: layout %s opens on %s', (offer, group, isIOS, layout, mode) => {
  expect(layoutOf(offer, group, isIOS)).toBe(layout);
  expect(openingMode(layout, offer, false)).toBe(mode);
});

const places: Record<string, CollectionPlace | undefined> = {
  store: new StoreModel(),
  station: { stationId: '1' } as CollectionPlace,
};

test.each<[Layout, Mode, string, string]>([
  ['ios', 'store', 'nothing', 'finder'],
  ['ios', 'store', 'station', 'chosenPoint'],
  ['twoTab', 'store', 'nothing', 'bannerInvitation'],
  ['threeTab', 'store', 'store', 'chosenPoint'],
  ['threeTab', 'store', 'station', 'storeInvitation'],
  ['threeTab', 'pickUp', 'store', 'pickUpInvitation'],
  ['threeTab', 'pickUp', 'station', 'chosenPoint'],
])('layout %s, tab %s, %s confirmed: %s', (layout, mode, place, panel) => {
  expect(collectionPanelOf(layout, mode, points, places[place])).toBe(panel);
});
