import { ProductDetail } from '#/models/ProductDetail';
import { model, text } from '#/utils/model';

export class GiftCardProductDetail extends model(
  'GiftCardProductDetail',
  { egiftCardSkinCode: text('egiftCardSkinCode', 'Default') },
  ProductDetail,
) {}
