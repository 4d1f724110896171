/*
 * Turns a product of the rails service into the record that the app's product rails show. The
 * cmsProductRail getter gathers the other getters, which read the metadata and its lists of texts
 * and fall back where a list is empty. Prices take their symbol from currency when they are read,
 * so it has to be set before cmsProductRail is.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { dispensable, one, required, text } from '#/utils/model';
import { RecommendationMetadata } from './RecommendationMetadata';
import { conceptCodeOf, priceRecord } from './railRecord';

/** A product that the rails service recommends. */
export class Recommendation extends dispensable('Recommendation', {
  itemId: required(text('itemId')),
  metadata: required(one(() => RecommendationMetadata, 'metadata')),
}) {
  /** The service names none: whoever reads prices sets the symbol first. */
  currency = '';

  /** The record of a `CMSProductRail`, in the shopper's language. */
  get cmsProductRail() {
    const { name, code, url, colorVariantCode, brand, images, concept, price, employeePrice } = this;
    return {
      ...{ baseProductPK: this.itemId, name, code, url, colorVariantCode, brand, images, concept },
      ...{ price, basePrice: this.wasPrice, employeePrice, categories: this.categories, badges: this.badges },
    };
  }

  private get properties() {
    return this.metadata.properties;
  }
  private inLanguage(property: 'name' | 'url' | 'concept'): string | undefined {
    // Takes the first text of the list for the current language. An empty list gives undefined,
    // which lets callers fall back with ??.
    return this.properties[`${property}${ConfigHelper.isEnglishLanguage() ? 'En' : 'Ar'}`][0];
  }

  get name(): string {
    return this.inLanguage('name') ?? this.metadata.name;
  }
  get code(): string {
    return this.properties.code[0] ?? '';
  }
  get url(): string {
    return this.inLanguage('url') ?? this.metadata.link;
  }
  get colorVariants() {
    return this.properties.colorVariantCodeImage.map((entry) => {
      // An entry such as "0|red" gives index "0" and code "red"; parts that are absent take the
      // defaults.
      const [index = '', code = '', url = '', color = ''] = entry.split('|');
      return { index, code, url, color };
    });
  }
  get colorVariantCode(): string {
    return this.colorVariants[0]?.code ?? '';
  }
  get brand() {
    const [name] = this.properties.brand;
    return name === undefined ? {} : { name };
  }
  get images() {
    return [this.metadata.picture, ...this.properties.galleryImages].map((url) => ({ url }));
  }
  get concept() {
    const [neutral] = this.properties.concept;
    const name = this.inLanguage('concept') ?? neutral;
    if (name === undefined) return {};
    // The code comes from the neutral name, so it stays the same when the shown name changes with
    // the language.
    const code = conceptCodeOf(neutral ?? '');
    // Only the code is swapped, and only for this country; the shown name stays. Lower-casing lets
    // "BH" match as well.
    const isRenamed = code === 'nimbra' && ConfigHelper.getCountryCode().toLowerCase() === 'bh';
    return { name, code: isRenamed ? 'elphin' : code };
  }
  get categories() {
    return this.properties.categories.map((code) => ({ code }));
  }
  get badges() {
    return [this.properties.badge1, this.properties.badge2].filter((badge) => badge !== null);
  }

  get price() {
    return this.priceOf(this.metadata.price);
  }
  get wasPrice() {
    return this.priceOf(Number.parseFloat(this.properties.wasPrice[0] ?? ''));
  }
  get employeePrice() {
    return this.priceOf(Number.parseFloat(this.properties.employeePrice[0] ?? ''));
  }
  formattedPrice(value: number): string {
    return `${this.currency} ${value.toFixed(0)}`;
  }
  private priceOf(value: number) {
    // A text that is no number, such as "none", parses to NaN and gives an empty record instead of
    // a price.
    return Number.isNaN(value) ? {} : priceRecord(value, this.currency, this.formattedPrice(value));
  }
}
