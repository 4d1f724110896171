import { flag, maybe, model, number, one, settable, text } from '#/utils/model';
import { Address } from './Address';
import { Concept } from './Concept';
import type { DropdownOption } from './DropdownOption';
import { GeoPoint } from './GeoPoint';

/** A store or point of service. */
export class StoreModel extends model('Stores', {
  index: settable(number('index')),
  address: one(() => Address, 'address'),
  concept: maybe(() => Concept, 'concept'),
  geoPoint: one(() => GeoPoint, 'geoPoint'),
  displayName: text('displayName'),
  name: text('name'),
  rmsStoreCode: text('rmsStoreCode'),
  workingHours: text('workingHours'),
  isClickCollect: flag('isClickCollect'),
  isDefault: flag('isDefault'),
  isSelected: settable(flag('isSelected')),
  street: text('street', ' '),
  town: text('town', ' '),
  distance: settable(number('distance')),
}) {
  /** The same stores, numbered from 1 for display. */
  static numbered(stores: readonly StoreModel[]): readonly StoreModel[] {
    return stores.map((store, position) => Object.assign(store, { index: position + 1 }));
  }

  get storeAddress(): string {
    return `${this.town}-${this.street}`;
  }
  get toDropdownOption(): DropdownOption {
    return { value: this.rmsStoreCode, label: this.storeAddress };
  }
}
