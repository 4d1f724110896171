import { flag, many, maybe, model, number, one, text } from '#/utils/model';
import { Brand } from './Brand';
import { Category } from './Category';
import { Concept } from './Concept';
import { ImageModel } from './ImageModel';
import { StockModel } from './StockModel';
import { Variant } from './Variant';

/** The product on a line of a basket or an order. */
export class Product extends model('Product', {
  baseProduct: text('baseProduct'),
  baseProductPK: text('baseProductPK'),
  code: text('code'),
  colorVariantCode: text('colorVariantCode'),
  name: text('name'),
  url: text('url'),
  /** The most units that one line may hold; below 0 only the stock limits them. */
  threshold: number('threshold'),
  concept: one(() => Concept, 'concept', Concept.empty),
  images: many(() => ImageModel, 'images'),
  brand: one(() => Brand, 'brand', Brand.empty),
  stock: maybe(() => StockModel, 'stock'),
  variants: many(() => Variant, 'variants'),
  /** Comes in a delivery slot that the shopper chooses. */
  conceptDelivery: flag('conceptDelivery'),
  loyaltyPoints: number('loyaltyPoints'),
  purchasable: flag('purchasable'),
  returnable: flag('returnable'),
  /** Made to order. */
  makeToItem: flag('makeToItem'),
  categories: many(() => Category, 'categories'),
}) {
  get hasImages(): boolean {
    return this.images.length > 0;
  }
  get imageUrls(): readonly string[] {
    return this.images.map(({ url }) => url);
  }
  get imageUrl(): string {
    return this.images[0]?.url ?? '';
  }
  get thumbnail(): string {
    return this.imageUrl;
  }
  get conceptCode(): string {
    return this.concept.code;
  }
  get productVariantSize(): string {
    return this.variants[0]?.size ?? '';
  }
  get productVariantColor(): string {
    return this.variants[0]?.color ?? '';
  }
  get isProductNonReturnable(): boolean {
    return this.makeToItem && !this.returnable;
  }
}
