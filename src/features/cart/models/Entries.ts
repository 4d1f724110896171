import { GiftCardEntry } from '#/models/GiftCardEntry';
import { Price } from '#/models/Price';
import { Product } from '#/models/Product';
import { Status } from '#/models/Status';
import type { Variant } from '#/models/Variant';
import { decimalsOf } from '#/utils/decimalsOf';
import { flag, type ModelClass, many, maybe, model, number, one, settable, text } from '#/utils/model';
import { StringUtils } from '#/utils/StringUtils';
import { withoutZeroCents } from '#/utils/withoutZeroCents';
import { DeliveryPointOfService } from './DeliveryPointOfService';
import { FieldError } from './FieldError';
import { OrderEntry } from './OrderEntry';
import { Picker } from './Picker';

/** One line of a basket or an order. */
export class Entries extends model('Entries', {
  /** The backend numbers the lines anew after each removal. */
  entryNumber: number('entryNumber', -1),
  entryType: text('entryType'),
  product: one(() => Product, 'product'),
  quantity: number('quantity', 1),
  updateable: flag('updateable'),
  /** The items of a bundle. */
  entries: settable(many((): ModelClass<Entries> => Entries, 'entries')),
  totalPrice: one(() => Price, 'totalPrice', Price.blank),
  /** The line's total before discounts. */
  basePrice: one(() => Price, 'basePrice', Price.blank),

  multiProductPromotion: flag('multiProductPromotion'),
  potentialPromotion: flag('potentialPromotion'),
  promotionApplied: flag('promotionApplied'),
  multiProductPromoTitle: text('multiProductPromoTitle'),
  browseUrl: text('browseUrl'),
  storedPromoMsg: text('productPromoMsg'),
  productPromoDescription: text('productPromoDesc'),

  status: maybe(() => Status, 'status'),
  shippedQuantity: number('shippedQuantity', 1),
  orderEntry: maybe(() => OrderEntry, 'orderEntry'),
  deliveryPointOfService: one(() => DeliveryPointOfService, 'deliveryPointOfService'),
  giftCardDetail: maybe(() => GiftCardEntry, 'giftCardDetail'),

  // What the forms for cancelling and returning note on a line.
  isActive: settable(flag('isActive')),
  picker: settable(
    one(
      () => Picker,
      'picker',
      () => new Picker(' ', ' '),
    ),
  ),
  reasonDescription: settable(text('reasonDescription')),
  fieldError: settable(one(() => FieldError, 'fieldError')),
  entryIndex: settable(number('entryIndex')),
}) {
  get hasEntries(): boolean {
    return this.entries.length > 0;
  }
  get hasBundledEntries(): boolean {
    return this.hasEntries;
  }
  /** The items of a bundle, or the line itself. */
  get items(): readonly Entries[] {
    return this.hasEntries ? this.entries : [this];
  }
  /** Whose product stands for the line: an offer's heading has none of its own. */
  get lead(): Entries {
    return this.product.code.trim() ? this : this.items[0];
  }
  /** Some answers name an offer's store with its goods alone. */
  get collectedAt(): DeliveryPointOfService {
    const lines = [this, ...this.entries];
    const named = lines.find(({ deliveryPointOfService }) => deliveryPointOfService.isClickCollect);
    return (named ?? this).deliveryPointOfService;
  }
  get productPromoMsg(): string {
    return withoutZeroCents(this.storedPromoMsg);
  }

  /** Of one unit; the two are the same unless there is a price to strike through. Empty without a price. */
  get price(): { readonly price: string; readonly basePrice: string } {
    const { known, currencyIso } = this.totalPrice;
    if (known === undefined) return { price: '', basePrice: '' };
    const written = (total: number) =>
      StringUtils.priceValidator(this.perUnit(total).toFixed(decimalsOf(currencyIso)));
    return { price: written(known), basePrice: written(Math.max(known, this.basePrice.value)) };
  }
  /** The line as personalisation is told of it. */
  get cartEntry() {
    const { product, totalPrice, quantity } = this;
    return {
      code: product.colorVariantCode || product.code,
      baseProductPK: product.baseProduct,
      currencyISO: totalPrice.currencyIso,
      quantity,
      unitPrice: this.perUnit(totalPrice.value),
    };
  }
  private perUnit(total: number): number {
    return total / (this.quantity || 1);
  }

  get stockLevel(): number {
    return this.product.stock?.stockLevel ?? 0;
  }
  get totalStockWithQuantity(): number {
    return this.product.stock ? this.stockLevel + this.quantity : 0;
  }

  get thumbnailImage(): string {
    return this.product.imageUrl;
  }
  get hasProductImages(): boolean {
    return this.orderEntry?.hasProductImages ?? false;
  }
  get productThumbnail(): string | undefined {
    return this.orderEntry?.productThumbnail;
  }
  get hasStatus(): boolean {
    return this.status !== undefined;
  }
  get statusValue(): string {
    return this.status?.code ?? ' ';
  }
  get firstProductVariant(): Variant | undefined {
    return this.product.variants[0];
  }
  get productCode(): string {
    return this.product.code;
  }
  get productName(): string {
    return this.product.name;
  }
  get productConceptCode(): string {
    return this.product.conceptCode;
  }
}
