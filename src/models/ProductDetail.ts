import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import {
  dispensable,
  flag,
  type ModelClass,
  many,
  maybe,
  model,
  number,
  one,
  required,
  settable,
  text,
  texts,
} from '#/utils/model';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { present } from '#/utils/present';
import { Classification } from './Classification';
import { CMSProductRail } from './CMSProductRail';
import { EmiData } from './EmiData';
import { ExtendedProductsReferences } from './ExtendedProductsReferences';
import { ExtraProductDetails } from './ExtraProductDetails';
import { FeatureModule } from './FeatureModule';
import { GalleryImage } from './GalleryImage';
import type { ImageModel } from './ImageModel';
import { PotentialPromotion } from './PotentialPromotion';
import { ProductUSPMessage } from './ProductUSPMessage';
import { ProductVariants } from './ProductVariants';
import { Review } from './Review';
import { ReviewSummary } from './ReviewSummary';
import { StockModel } from './StockModel';
import { StockWarehouseDetail } from './StockWarehouseDetail';
import { SviAccessToken } from './SviAccessToken';
import { TabbyEmiDetails } from './TabbyEmiDetails';

/** Another product that goes with this one. */
export class ProductReference extends dispensable('ProductReference', {
  referenceType: required(text('referenceType')),
  target: required(maybe((): ModelClass<ProductDetail> => ProductDetail, 'target')),
  quantity: settable(number('quantity')),
}) {}

const fields = {
  approved: flag('approved'),
  conceptDelivery: flag('conceptDelivery'),
  storedDeliveryEstimate: text('deliveryEstimateMessage'),
  giftCardFlag: flag('giftCardFlag'),
  isClickCollectEligible: flag('isClickCollectEligible'),
  baseProduct: text('baseProduct'),
  description: text('description'),
  keyBenefits: texts('keyBenefits'),
  shippingChargeInfo: text('shippingChargeInfo'),
  summary: text('summary'),
  sizeGuideCode: text('sizeGuideCode'),
  completeCollectionMessageKey: text('completeCollectionMessageKey'),
  freeShippingInfo: text('freeShippingInfo'),
  manufacturer: text('manufacturer'),
  /** The most units that one order may take; no cap at 0 or less. */
  threshold: number('threshold'),
  loyaltyPoints: settable(number('loyaltyPoints')),
  numberOfReviews: number('numberOfReviews'),
  storedAverageRating: number('averageRating'),
  storedGalleryImages: many(() => GalleryImage, 'galleryImages'),
  stock: settable(one(() => StockModel, 'stock', StockModel.empty)),
  classifications: many(() => Classification, 'classifications'),
  emiData: settable(one(() => EmiData, 'emiData')),
  tabbyEmiData: settable(one(() => TabbyEmiDetails, 'tabbyEmiData')),
  reviewSummary: one(() => ReviewSummary, 'reviewSummary'),
  stockWarehouseDetails: many(() => StockWarehouseDetail, 'stockWarehouseDetails'),
  reviews: many(() => Review, 'reviews'),
  extraProductDetails: one(() => ExtraProductDetails, 'extraProductDetails'),
  storedFeatureModule: many(() => FeatureModule, 'featureModule'),
  rendererFeatureModule: many(() => FeatureModule, 'rendererFeatureModule'),
  storedPromotions: settable(many(() => PotentialPromotion, 'potentialPromotions')),
  productReferences: many(() => ProductReference, 'productReferences'),
  /** Live stock is to be asked for, from the service that the next four members describe. */
  atpEnable: flag('atpEnable'),
  sviAccessToken: one(() => SviAccessToken, 'accessToken'),
  distributionGroup: text('distributionGroup'),
  atpEndPointURL: text('endPointURL'),
  productURL: text('url'),
  rating: settable(number('rating')),
  /** Tells product records from others in the review prompt. */
  classType: text('classType', 'ProductDetail'),
  productUSPMessage: one(() => ProductUSPMessage, 'productUSPMessage'),
  extendedProductsReferences: many(() => ExtendedProductsReferences, 'extendedProductsReferences'),
  itemType: text('itemType'),
};

/** The full record of the product page. */
export class ProductDetail extends model('ProductDetail', fields, CMSProductRail) {
  get averageRating(): number {
    return Number(this.storedAverageRating.toFixed(1));
  }
  /** Android does not mirror a pager, so its pages come in reverse there. */
  get galleryImages(): readonly GalleryImage[] {
    const isReversed = PlatformUtils.isAndroid() && I18nService.isRTL;
    return isReversed ? [...this.storedGalleryImages].reverse() : this.storedGalleryImages;
  }
  get potentialPromotions(): readonly PotentialPromotion[] | undefined {
    return this.storedPromotions.length > 0 ? this.storedPromotions : undefined;
  }
  set potentialPromotions(promotions: readonly PotentialPromotion[] | undefined) {
    this.storedPromotions = promotions ?? [];
  }
  get featureModule(): readonly FeatureModule[] {
    return this.rendererFeatureModule.length > 0 ? this.rendererFeatureModule : this.storedFeatureModule;
  }
  get deliveryEstimateMessage(): string {
    return ConfigHelper.getDeliveryDateChangeEnabled() ? this.storedDeliveryEstimate : '';
  }

  get hasSizeVariants(): boolean {
    return this.variantType === ProductVariants.SIZE && this.variants.length > 0;
  }
  get productVariantSize(): string {
    return this.variants[0]?.size ?? '';
  }
  get productVariantColor(): string {
    return this.variants[0]?.color ?? '';
  }
  get sizeCode(): string {
    return (this.hasSizeVariants && this.selectedVariant?.code) || '';
  }
  get selectedColor(): string {
    return this.selectedVariant?.color ?? '';
  }
  get selectedSize(): string {
    return this.selectedVariant?.size ?? '';
  }

  get currentStock(): StockModel {
    return this.selectedVariant?.stock ?? this.stock;
  }
  get currentStockLevel(): number {
    return this.currentStock.stockLevel;
  }
  get hasStock(): boolean {
    return this.currentStockLevel >= 1;
  }
  /** Of the product as a whole, whatever is chosen. */
  get isOutOfStock(): boolean {
    return this.stock.stockLevelStatus === 'outOfStock';
  }

  get hasImages(): boolean {
    return this.images.length > 0;
  }
  get imageUrls(): readonly string[] {
    return this.images.map((image) => image.url);
  }
  get zoomImageList(): readonly ImageModel[] {
    return this.findZoomImages('tvgZoom');
  }
  /** For the full-screen viewer. */
  get zoomImageListNative(): readonly string[] {
    const iosFormat = PlatformUtils.isiPhoneOlderThanEqual8() ? 'tvgRetinaZoomLower' : 'tvgRetinaZoomHigher';
    return this.findZoomImages(PlatformUtils.isIOS() ? iosFormat : 'tvgZoom').map((image) => image.url);
  }
  private findZoomImages(format: string): readonly ImageModel[] {
    return this.storedGalleryImages.flatMap((position) => position.findImage(format, 'tvgZoomRect') ?? []);
  }

  get referencedProducts(): readonly CMSProductRail[] {
    return present(this.productReferences.map(({ target }) => target));
  }
  get extendedProductReference(): readonly ExtendedProductsReferences[] {
    return this.extendedProductsReferences;
  }
  get extendedProductCode(): string {
    return this.extendedProductsReferences[0]?.target.code ?? '';
  }
  get extendedProductName(): string {
    return this.extendedProductsReferences[0]?.target.name ?? '';
  }
  /** A colour may come without a search-friendly address: its code leads to it everywhere. */
  get shareProductUrl(): string {
    return ConfigHelper.isSEOProductURLEnabled() && this.productURL
      ? ConfigHelper.getProductShareUrl(this.productURL)
      : ConfigHelper.shareURLForOldProductId(this.code);
  }
}
