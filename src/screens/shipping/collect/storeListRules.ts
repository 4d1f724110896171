import type { StoreModel } from '#/models/StoreModel';
import { arabicLetters } from '#/utils/arabicLetters';

export const indexOfStore = (stores: readonly StoreModel[], code?: string): number =>
  code ? stores.findIndex(({ rmsStoreCode }) => rmsStoreCode === code) : -1;

/**
 * The rows of the store list. The selected store stands first only until the shopper has searched; where there is
 * none, the default stores have the tick.
 */
export function storeRows(stores: readonly StoreModel[], selectedCode?: string, searchKey?: string) {
  const selected: StoreModel | undefined = stores[indexOfStore(stores, selectedCode)];
  const shown =
    searchKey === undefined && selected
      ? [selected, ...stores.filter((store) => store !== selected)]
      : stores.filter(({ address }) => arabicLetters.isFound(address.formattedAddress, searchKey ?? ''));
  return shown.map((store) => ({ store, isTicked: selected ? store === selected : store.isDefault }));
}

export function searchHintKey(country: string) {
  if (country === 'ae') return 'discovery:searchStorePlaceHolderAE';
  return ['sa', 'in'].includes(country)
    ? 'discovery:searchStorePlaceHolderINSA'
    : 'discovery:searchStorePlaceHolderDefault';
}
