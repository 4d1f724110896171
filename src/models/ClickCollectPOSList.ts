import { many, model, one } from '#/utils/model';
import { CustomerContactData } from './CustomerContactData';
import { StoreModel } from './StoreModel';

/** A brand's collection stores and the contact saved for collection. */
export class ClickCollectPOSList extends model('ClickCollectPOSList', {
  customerContactData: one(() => CustomerContactData, 'customerContactData'),
  pointOfServicess: many(() => StoreModel, 'pointOfServicess'),
}) {
  get posListWithIndexNumber(): readonly StoreModel[] {
    return StoreModel.numbered(this.pointOfServicess);
  }
}
