import type { DropdownOption } from '#/models/DropdownOption';
import { modelSelector, selectModel } from '../modelSelector';
import { StoreLocator } from './models/StoreLocator';
import type { StoreLocatorState } from './StoreLocatorState';
import { startCase } from './startCase';

interface WithStoreLocator {
  readonly storeLocator: StoreLocatorState;
}

const location = selectModel(StoreLocator, ({ storeLocator }: WithStoreLocator) => storeLocator.location);

/** Reads the `storeLocator` slice. Screens take what is built here through `useModel`. */
export const StoreLocatorSelector = {
  isLoading: ({ storeLocator }: WithStoreLocator) => storeLocator.loaders.location,
  getError: ({ storeLocator }: WithStoreLocator) => storeLocator.error.location,
  getLocationList: location,
  getLocationDropdownList: modelSelector(location.record, (record): readonly DropdownOption[] =>
    (location.build(record)?.regions.regions ?? []).map(({ isoCode, name }) => ({
      value: isoCode,
      label: startCase(name),
    })),
  ),
  getServiceList: modelSelector(location.record, (record) => location.build(record)?.pointOfServicess ?? []),
};
