import { Product } from '#/models/Product';
import { model, one } from '#/utils/model';

/** The line of the order that a line of a shipment stands for. */
export class OrderEntry extends model('OrderEntry', { product: one(() => Product, 'product') }) {
  get hasProductImages(): boolean {
    return this.product.hasImages;
  }
  get productThumbnail(): string | undefined {
    return this.hasProductImages ? this.product.thumbnail : undefined;
  }
}
