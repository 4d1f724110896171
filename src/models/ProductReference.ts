import { any, model, number, required, settable, text } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { CMSProductRail } from './CMSProductRail';

export class ProductReference extends model('ProductReference', {
  referenceType: required(text('referenceType')),
  /** The other product as the backend sends it. */
  target: settable(required(any('target'))),
  quantity: settable(number('quantity')),
}) {
  /** The other product as a model. */
  get productRailTarget(): CMSProductRail {
    const { target } = this;
    return target instanceof CMSProductRail ? target : ObjectMapper.deserialize(CMSProductRail, target ?? {});
  }
}
