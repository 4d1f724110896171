import { model, one } from '#/utils/model';
import { Concept } from './Concept';
import { StoreModel } from './StoreModel';

/** Where a shopper usually collects the orders of one brand. */
export class CustomerDefaultPos extends model('CustomerDefaultPos', {
  concept: one(() => Concept, 'concept'),
  defaultPOS: one(() => StoreModel, 'defaultPOS'),
}) {
  /** The backend leaves out the scheme. */
  get conceptLogo(): string {
    return `https:${this.concept.imageUrl}`;
  }
  get formattedAddressData(): string {
    return this.defaultPOS.address.formattedAddress;
  }
  get workingHours(): string {
    return this.defaultPOS.workingHours;
  }
}
