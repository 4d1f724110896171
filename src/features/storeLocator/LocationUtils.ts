import { ConfigHelper } from '#/config/ConfigHelper';
import type { PlainTextKey, Translate } from '#/i18n/Translate';
import type { DropdownOption } from '#/models/DropdownOption';
import type { StoreModel } from '#/models/StoreModel';
import type { Position } from '#/platform/device/position';
import { startCase } from './startCase';

type Stores = readonly StoreModel[];

const regionLabels: Readonly<Record<string, PlainTextKey>> = {
  in: 'common:selectState',
  ae: 'common:selectEmirate',
};
const cityOf = ({ address }: StoreModel) => startCase(address.town);
const written = (position?: Position) => (position ? `${position.latitude},${position.longitude}` : '');
const directions = (store: StoreModel, from?: Position) =>
  `${ConfigHelper.getGoogleUrl()}&origin=${written(from)}&destination=${written(store.geoPoint)}`;

export const LocationUtils = {
  getLocationLabel: (t: Translate): string =>
    t(regionLabels[ConfigHelper.getCountryCode()] ?? 'common:selectCity'),

  /** The cities of a region, each once, however its stores spell it. */
  getServiceList: (stores: Stores, isoCode: string): DropdownOption[] =>
    stores
      .filter(({ address }) => address.region.isoCode === isoCode)
      .map((store) => ({ value: cityOf(store), label: store.address.town.trim() }))
      .filter(({ value }, index, all) => value && all.findIndex((it) => it.value === value) === index),
  storeList: (stores: Stores, isoCode: string): Stores =>
    isoCode ? stores.filter(({ address }) => address.region.isoCode === isoCode) : stores,
  storesListIn: (stores: Stores, city: string): Stores =>
    city ? stores.filter((store) => cityOf(store) === city) : stores,

  getDirectionUrl: (store?: StoreModel, from?: Position): string =>
    store && from ? directions(store, from) : '',
  getStoreDirectionUrl: (store?: StoreModel): string => (store ? directions(store) : ''),
};
