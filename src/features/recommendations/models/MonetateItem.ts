/*
 * Reads one product of the experience service's feed and regroups it into the record of a product
 * rail. The feed is flat: English and Arabic texts sit side by side, lists are joined by `|`, and
 * badges are numbered fields. The tables below declare those names, and the getters combine them
 * when read, so the result follows the language set at that moment.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { dispensable, number, text } from '#/utils/model';
import { fieldsNamed } from './fieldsNamed';
import { type BadgeAttribute, badgeAttributes, badgeRecord, conceptCodeOf, priceRecord } from './railRecord';

const plainNames = [
  ...(['id', 'itemGroupId', 'nameEn', 'nameAr', 'link', 'urlAr', 'imageLink', 'brand', 'brandAr'] as const),
  ...(['concept', 'conceptAr', 'currency', 'categories', 'colorVariantCode'] as const),
  // The rest of the service's product feed; nothing shows it.
  ...(['colorVariantCodeImage', 'sizeVariantsCodeSizeStock', 'adult', 'approvalStatus', 'colors'] as const),
  ...(['conceptDelivery', 'descriptionAr', 'inStock', 'keywords', 'mobileLink', 'productType'] as const),
  ...(['relativeUrl', 'reviewAvgRating', 'showMoreColor', 'sizeMonth', 'sizeSystem', 'sizeNumeric'] as const),
  ...(['sizeYear', 'tags', 'title', 'titleAr', 'warehouseLevelStocks'] as const),
];

const badgeNumbers = [1, 2, 3, 4] as const;
/**
 * Yields pairs such as `badgeTitle1En` and `badgeTitle1Ar`. The `as const` keeps the names as
 * literal types, which the lookups in `badge` rely on. In the feed only the language ending keeps
 * its capital, so `badgeTitle1En` is read from `badgetitle1En`.
 */
const badgeNames = badgeAttributes.flatMap((attribute) =>
  badgeNumbers.flatMap((n) => [`badge${attribute}${n}En`, `badge${attribute}${n}Ar`] as const),
);

/**
 * Chooses by language alone: a text that is empty in the shopper's language is not replaced by the
 * other one.
 */
const inLanguage = <T>(english: T, arabic: T): T => (ConfigHelper.isEnglishLanguage() ? english : arabic);

/** A recommended product as the experience service's feed describes it. A missing price is -1. */
export class MonetateItem extends dispensable('MonetateItem', {
  ...fieldsNamed(plainNames, (name) => text(name)),
  ...fieldsNamed(['salePrice', 'price', 'employeePrice'] as const, (name) => number(name, -1)),
  ...fieldsNamed(badgeNames, (name) => text(name.slice(0, -2).toLowerCase() + name.slice(-2))),
  galleryImages: text('gallaryImages'),
}) {
  /** The record of a `CMSProductRail`, in the shopper's language. */
  get cmsProductRail() {
    return {
      baseProductPK: this.itemGroupId,
      name: inLanguage(this.nameEn, this.nameAr),
      code: this.id,
      url: inLanguage(this.link, this.urlAr),
      images: this.images,
      colorVariantCode: this.colorVariantCode,
      brand: { name: inLanguage(this.brand, this.brandAr) },
      concept: this.conceptWithCode,
      price: this.productPrice,
      basePrice: this.productWasPrice,
      employeePrice: this.productEmployeePrice,
      categories: this.categoryCodes,
      badges: this.badges,
    };
  }
  /**
   * The main image comes first: with a gallery of `a|b` there are three entries.
   */
  get images() {
    return [this.imageLink, ...this.galleryImages.split('|')].map((url) => ({ url }));
  }
  /**
   * The code is derived from the English name in both languages, so it does not change with the
   * shopper's.
   */
  get conceptWithCode() {
    return { name: inLanguage(this.concept, this.conceptAr), code: conceptCodeOf(this.concept) };
  }
  get categoryCodes() {
    return this.categories.split('|').map((code) => ({ code }));
  }

  get productPrice() {
    return this.priceOf(this.salePrice);
  }
  get productWasPrice() {
    return this.priceOf(this.price);
  }
  get productEmployeePrice() {
    return this.priceOf(this.employeePrice);
  }
  /**
   * The -1 of a missing price is passed on unchanged, both as the number and as its text.
   */
  private priceOf(value: number) {
    return priceRecord(value, this.currency, String(value));
  }

  get badges() {
    // The empty list stands in for a missing badge and adds nothing: with titles on badges 1 and
    // 3, the result has two entries in that order.
    return badgeNumbers.flatMap((n) => this.badge(n) ?? []);
  }
  /** Without a title there is none. */
  badge(n: (typeof badgeNumbers)[number]) {
    const textOf = (attribute: BadgeAttribute) =>
      inLanguage(this[`badge${attribute}${n}En`], this[`badge${attribute}${n}Ar`]);
    return textOf('Title') ? badgeRecord(textOf) : undefined;
  }
}
