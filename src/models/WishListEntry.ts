import { model, one } from '#/utils/model';
import { ProductDetail } from './ProductDetail';

export class WishListEntry extends model('WishListEntry', {
  productDetail: one(() => ProductDetail, 'productData'),
}) {}
