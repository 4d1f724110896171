import type { AlgoliaProductBadge } from '#/models/AlgoliaProductBadge';
import { any, flag, model, settable, text, texts } from '#/utils/model';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { StringUtils } from '#/utils/StringUtils';
import { BadgeUtils } from '../BadgeUtils';
import type { ProductSibling } from './ProductSibling';
import type { ProductSize } from './ProductSize';
import { ReviewAverageRating } from './ReviewAverageRating';

const Stored = model('SearchProduct', {
  id: text('id'),
  productCode: text('productCode'),
  name: text('name'),
  concept: text('concept'),
  manufacturer: text('manufacturer'),
  color: text('color'),
  // A record of the index can lack its prices, and no price is not a price of 0.
  price: any<number>('price'),
  wasPrice: any<number>('wasPrice'),
  employeePrice: settable(any<number>('employeePrice')),
  currencyCode: text('currencyCode'),
  inStock: any<number>('inStock'),
  showMoreColor: flag('showMoreColor'),
  thumbnailImage: text('thumbnailImg'),
  bundlePrice: any<number | null>('bundlePrice'),
  bundleQuantity: any<number | null>('bundleQuantity'),
  approvalStatus: any<number | null>('approvalStatus'),
  variants: any('variants'),
  isConceptDelivery: flag('isConceptDelivery'),
  moveToBasket: settable(flag('moveToBasket')),
  referencesAvailable: settable(flag('referencesAvailable')),
  allCategories: settable(texts('allCategories')),
  itemType: settable(text('itemType')),
});

/** What a product knows beside the members that are written to JSON. */
interface Details {
  readonly imageSquare: string;
  readonly imageLandscape: string;
  readonly imagePortrait: string;
  readonly imagePortraitAlternative: string;
  readonly badges: readonly AlgoliaProductBadge[];
  readonly siblings: readonly ProductSibling[];
  readonly size: readonly ProductSize[];
  /** The stock by warehouse code. */
  readonly stockWarehouseDetails: readonly { readonly key: string; readonly value: number }[];
  readonly reviewAvgRating: ReviewAverageRating;
  /** Of the search that found it, for its insights: a listing's pages are searches of their own. */
  readonly queryId: string;
}

/** One product, in one colour, of a listing, a bundle or a modular list. */
export class SearchProduct extends Stored implements Details {
  readonly imageSquare;
  readonly imageLandscape;
  readonly imagePortrait;
  readonly imagePortraitAlternative;
  readonly badges;
  readonly siblings;
  readonly size;
  readonly stockWarehouseDetails;
  readonly reviewAvgRating;
  readonly queryId;

  constructor(values: Partial<InstanceType<typeof Stored> & Details> = {}) {
    super({ productCode: values.id, ...values });
    this.imageSquare = values.imageSquare ?? '';
    this.imageLandscape = values.imageLandscape ?? '';
    this.imagePortrait = values.imagePortrait ?? '';
    this.imagePortraitAlternative = values.imagePortraitAlternative ?? '';
    this.badges = values.badges ?? [];
    this.siblings = values.siblings ?? [];
    this.size = values.size ?? [];
    this.stockWarehouseDetails = values.stockWarehouseDetails ?? [];
    this.reviewAvgRating = values.reviewAvgRating ?? new ReviewAverageRating();
    this.queryId = values.queryId ?? '';
  }

  get getConceptName(): string {
    return StringUtils.toTitleCase(this.concept);
  }
  get isGiftCardProduct(): boolean {
    return this.itemType === 'egiftcard';
  }

  getImageByFormat(format: string): string | undefined {
    if (format === 'SQUARE') return this.imageSquare;
    if (format === 'LANDSCAPE') return this.imageLandscape;
    return format === 'PORTRAIT' ? this.imagePortrait || this.imagePortraitAlternative : undefined;
  }

  /** Of one warehouse, nothing when it is not listed; without one, of all together. */
  getWarehouseStock(warehouse?: string): number | undefined {
    return warehouse
      ? this.stockWarehouseDetails.find(({ key }) => key === warehouse)?.value
      : this.stockWarehouseDetails.reduce((sum, { value }) => sum + value, 0);
  }

  /** The product as a record of `CMSProductRail`, so that it can stand in any rail. */
  get cmsProductRail(): JsonRecord {
    const { id, name, manufacturer, concept, currencyCode, wasPrice, employeePrice } = this;
    const url =
      this.imageSquare || this.imageLandscape || this.imagePortrait || this.imagePortraitAlternative;
    const priced = (value?: number) => ({
      currencyIso: currencyCode,
      formattedValue: '',
      priceType: '',
      value,
      wasPrice,
      employeePrice,
    });
    return {
      baseProductPK: '',
      displayBrand: false,
      wishListProduct: false,
      name,
      code: id,
      url: '',
      colorVariantCode: id,
      brand: { name: manufacturer, code: manufacturer, logo: '' },
      images: [{ url, format: '', altText: '', imageType: '', mime: '' }],
      concept: { name: concept, code: concept, imageUrl: '', subscriptionColumnName: '', url: '' },
      price: priced(this.price),
      basePrice: priced(wasPrice),
      employeePrice: priced(employeePrice),
      categories: [],
      badges: BadgeUtils.getTransformedBadge(this.badges),
      departmentId: '',
    };
  }
}
