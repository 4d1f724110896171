import { any, model, number, required, settable, text } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { CMSProductRail } from './CMSProductRail';

export class ProductReference extends model('ProductReference', {
  referenceType: required(text('referenceType')),
  /** The other product as the backend sends it. */
  target: settable(required(any('target'))),
  quantity: settable(number('quantity')),
}) {
  /** The other product as a model, built at the first call. */
  get productRailTarget(): CMSProductRail {
    if (this.target instanceof CMSProductRail) return this.target;
    const product = ObjectMapper.deserialize(CMSProductRail, this.target ?? {});
    this.target = product;
    return product;
  }
}
