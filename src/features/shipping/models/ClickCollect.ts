import { StoreModel } from '#/models/StoreModel';
import { flag, many, model, required } from '#/utils/model';

/** Whether a basket can be collected, and in which stores. */
export class ClickCollect extends model('ClickCollect', {
  clickCollectEligible: required(flag('clickCollectEligible')),
  posList: many(() => StoreModel, 'posList'),
}) {
  get posListWithIndexNumber(): readonly StoreModel[] {
    return StoreModel.numbered(this.posList);
  }
}
