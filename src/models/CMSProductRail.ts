import { decimalsIn } from '#/i18n/decimalsIn';
import { dispensable, flag, many, maybe, one, settable, text } from '#/utils/model';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { AlgoliaProductBadge, type ProductBadgeRecord } from './AlgoliaProductBadge';
import { Badge } from './Badge';
import { Brand } from './Brand';
import { Category } from './Category';
import { Concept } from './Concept';
import { ImageModel } from './ImageModel';
import { Price } from './Price';
import { ProductVariants } from './ProductVariants';
import { Variant } from './Variant';

export interface PriceTexts {
  readonly price: string;
  readonly basePrice: string;
}

const priceText = ({ known, currencyIso }: Price): string =>
  known === undefined ? '' : StringUtils.priceValidator(known.toFixed(decimalsIn(currencyIso)));

/** One product as every list and rail sees it. */
export class CMSProductRail extends dispensable('CMSProductRail', {
  baseProductPK: text('baseProductPK'),
  displayBrand: flag('displayBrand'),
  wishListProduct: flag('wishListProduct'),
  name: settable(text('name')),
  code: settable(text('code')),
  url: text('url'),
  colorVariantCode: text('colorVariantCode'),
  brand: settable(one(() => Brand, 'brand', Brand.empty)),
  images: settable(many(() => ImageModel, 'images')),
  concept: one(() => Concept, 'concept', Concept.empty),
  price: settable(one(() => Price, 'price', Price.empty)),
  basePrice: settable(one(() => Price, 'basePrice', Price.empty)),
  employeePrice: settable(maybe(() => Price, 'employeePrice')),
  categories: many(() => Category, 'categories'),
  storedBadges: settable(many(() => Badge, 'badges')),
  variants: settable(many(() => Variant, 'variants')),
  variantType: settable(text('variantType')),
  departmentId: settable(text('departmentId')),
  purchasable: flag('purchasable'),
}) {
  get imageUrl(): string {
    return this.images[0]?.url ?? '';
  }
  get basketProductImageUrl(): string {
    return this.findImageUrl('tvgRetinaProduct', 'tvgRetinaProductRect');
  }
  set basketProductImageUrl(url: string) {
    this.images = [new ImageModel(url), ...this.images.slice(1)];
  }
  get productImageUrl(): string {
    return this.findImageUrl(PlatformUtils.isIOS() ? 'tvgRetinaProductRect' : 'tvgMobileProductRect');
  }
  get productReferenceImage(): string {
    return this.findImageUrl('tvgMobileProductRect');
  }
  get carouselImageUrl(): string {
    return this.findImageUrl(PlatformUtils.isIOS() ? 'carouselIphone' : 'carouselAndroidHigher');
  }
  /** A single picture is shown whatever its format. */
  private findImageUrl(...formats: readonly string[]): string {
    if (this.images.length < 2) return this.imageUrl;
    return ImageModel.find(this.images, formats)?.url ?? this.imageUrl;
  }

  get badges(): readonly AlgoliaProductBadge[] {
    return this.storedBadges.map((badge) => new AlgoliaProductBadge(badge.asProductBadge));
  }
  /** Adds to the badges that are there. */
  set badges(records: readonly ProductBadgeRecord[]) {
    this.storedBadges = [...this.storedBadges, ...records.map((record) => new Badge(record))];
  }

  get priceValue(): number {
    return this.price.value;
  }
  get currencyType(): string {
    return this.price.currencyIso;
  }
  get priceWasValue(): number {
    return this.price.wasPrice;
  }
  set priceWasValue(value: number) {
    this.price.wasPrice = value;
  }
  /** Amounts without currency and thousands separators; empty for a price that is missing. */
  get priceWithBasePrice(): PriceTexts {
    return { price: priceText(this.price), basePrice: priceText(this.basePrice) };
  }
  get employeePriceWithBasePrice(): PriceTexts {
    return {
      price: this.employeePrice?.value ? priceText(this.employeePrice) : '',
      basePrice: priceText(this.basePrice),
    };
  }

  get conceptName(): string {
    return StringUtils.toTitleCase(this.concept.name);
  }
  get conceptCode(): string {
    return this.concept.code;
  }

  /** Of colours one is always chosen: reading marks the first when none is. */
  get selectedVariant(): Variant | undefined {
    const chosen = this.variants.find((variant) => variant.isSelected);
    if (chosen || this.variantType !== ProductVariants.COLOR) return chosen;
    const [first] = this.variants;
    if (first) first.isSelected = true;
    return first;
  }
  get productCode(): string {
    return this.selectedVariant?.code ?? this.code;
  }
  get hasMoreColorVariants(): boolean {
    return this.variantType === ProductVariants.COLOR && this.variants.length > 1;
  }
}
