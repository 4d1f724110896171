import type { AppAnalytics, Values } from '../VendorSdks';

export const firebaseLibrary = () =>
  require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');

/** The service takes names of up to 40 letters, digits and underscores. */
export const plainName = (name: string): string => name.replace(/\W+/g, '_').slice(0, 40);

const itemNames: Readonly<Record<string, string>> = {
  id: 'item_id',
  name: 'item_name',
  brand: 'item_brand',
  category: 'item_category',
  variant: 'item_variant',
  list: 'item_list_name',
  position: 'index',
};
/** A banner's position is the name of its slot, and an index must be a number. */
const promotionNames = {
  id: 'promotion_id',
  name: 'promotion_name',
  creative: 'creative_name',
  position: 'creative_slot',
};
const itemLists: Readonly<Record<string, typeof itemNames>> = {
  products: itemNames,
  impressions: itemNames,
  promotions: promotionNames,
};

const asItem = (item: Values, names: typeof itemNames): Values =>
  Object.fromEntries(
    Object.entries(item).map(([name, value]) => [
      names[name] ?? name,
      name === 'price' ? Number(value) : value,
    ]),
  );

/** The service knows no records within records, and one list only: that of the items. */
const flat = (values: object): [string, unknown][] =>
  Object.entries(values).flatMap(([name, value]): [string, unknown][] => {
    if (value === undefined || value === null) return [];
    if (!Array.isArray(value)) return typeof value === 'object' ? flat(value) : [[plainName(name), value]];
    if (name in itemLists) return [['items', value.map((item) => asItem(item, itemLists[name]))]];
    return [[plainName(name), value.map((one) => one?.code ?? one).join(',')]];
  });

export const firebase: AppAnalytics = {
  async logEvent(name, parameters) {
    const { getAnalytics, logEvent } = firebaseLibrary();
    await logEvent(getAnalytics(), plainName(name), Object.fromEntries(flat(parameters)));
  },
};
