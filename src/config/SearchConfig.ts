import { asNumber, asText } from './configValues';
import type { serviceAddresses } from './deployment';
import { LinkConfig } from './LinkConfig';

const isTrue = (value: unknown): boolean => String(value) === 'true';

/** Search, listings, recommendations and personalisation. */
export abstract class SearchConfig extends LinkConfig {
  getServiceAddress = (service: keyof typeof serviceAddresses): string =>
    this.fieldText('serviceAddresses', service).trim();

  getAlgoliaConfig() {
    const text = (field: string) => this.fieldText('algolia', field).trim();
    return {
      appId: text('appId'),
      apiKey: text('apiKey'),
      favouriteAppId: text('favAppId'),
      favouriteApiKey: text('favApiKey'),
      productIndex: text('productIndex'),
      favouritesProductIndex: text('favouritesProductIndex'),
      querySuggestionIndex: text('querySuggestionIndex'),
      categoryIndex: text('categoryIndex'),
      tagFilters: text('tagFilter'),
      minimumPrice: asNumber(this.field('algolia', 'minimumPrice')),
      defaultFilters: ['inStock:1', 'approvalStatus:1', 'badge.title.en:-Clearance'],
      clearanceFilter: 'badge.title.en:Clearance',
      clearanceFilterAr: 'badge.title.ar:تصفية',
      nonClearanceFilter: 'badge.title.en:-Clearance',
      defaultDiscount: '',
      maxValuesPerFacet: 500,
    };
  }
  getAlgoliaPostFixValueForCity = (city: string): string => this.fieldText('algoliaPostfix', city).trim();
  isAlgoliaABTestEnabled = (): boolean => this.isOn('isAlgoliaABTestEnabled');
  isMonetateBasedAlgoliaIndexEnabled = (): boolean => this.isOn('monetateBasedAlgoliaIndexEnabled');
  getInvisibleFilters = (): readonly string[] => this.list('invisibleFilters');
  getFiltersHiddenInPLP = (): readonly string[] => this.list('filtersHiddenInPLP');
  isSearchCategoryHidden = (): boolean => this.isFieldOn('isSearchCategoryHidden');
  isSearchHeaderEnabled = (): boolean => this.isFieldOn('searchHeader');
  isProductVariantPLPEnabled = (): boolean => this.isOn('isProductVariantPLPEnabled');
  isPLPAvgReviewsEnabled = (): boolean => this.isOn('isPLPAvgReviewsEnabled');
  shouldShowAddTobasketOnListingPage = (): boolean => this.isFieldOn('shouldShowAddTobasketOnListingPage');

  private railTitle = (key: string): string =>
    asText(this.getValueForKey(this.field('strands', 'messages'), key));

  getStrandsConfig() {
    const template = (key: string) => asText(this.getValueForKey(this.field('strands', 'templates'), key));
    const hasOwnPreBasket = this.field('strands', 'dsStrandsShow') === 'true';
    return {
      isEnabled: this.countryCode === this.COUNTRY.IN,
      appId: this.fieldText('strands', 'apiKey'),
      templates: {
        customersViewed: {
          pdp: template('customerTPL'),
          preBasket: template(hasOwnPreBasket ? 'preBasket1' : 'customerTPL'),
        },
        youMayAlsoLike: {
          basket: template('basket'),
          home: template('home'),
          pdp: template('youMayLikeTPL'),
          preBasket: template(hasOwnPreBasket ? 'preBasket2' : 'youMayLikeTPL'),
          thankYou: template('thankYou'),
          thankYouAnonymous: template('thankyouAnonymous'),
        },
      },
      titles: {
        home: this.fieldText('strands', 'homeTitle'),
        youMayAlsoLike: this.railTitle('youMayAlsoLike'),
        customersAlsoViewed: this.railTitle('customerAlsoViewed'),
        simplifiedAreaSelector: '',
      },
    };
  }

  getMonetateConfig() {
    const value = (field: string) => this.field('monetate', field);
    return {
      // These two count only as the text "true".
      isEnabled: value('isMonetateEnabled') === 'true',
      isRailEnabled: value('isMonetateRecommendationsEnabled') === 'true',
      channel: asText(value('channelId')),
      isRegionBasedAlgoliaEnabled: true,
      isOfferStripEnabled: isTrue(value('isOfferStripEnabled')),
      isFreeShippingPromoEnabled: isTrue(value('isMonetateFreeShippingPromoEnabled')),
      isHybridPDPComponentEnabled: isTrue(value('isHybridPDPComponentEnabled')),
      showFiltersInPLP: isTrue(value('showFiltersInPLP')),
      isMonetateCartPageCtaEnabled: isTrue(value('isMonetateCartPageCtaEnabled')),
      isModularPDPEnabled: isTrue(value('isModularPDPEnabled')),
      isSimplifiedAreaSelector: Boolean(value('isSimplifiedAreaSelectorEnabled')),
      titles: {
        simplifiedAreaSelector: '',
        home: this.fieldText('strands', 'homeTitle'),
        youMayAlsoLike: this.railTitle('youMayAlsoLike'),
        customersAlsoViewed: this.railTitle('customerAlsoViewed'),
        similarProducts: this.railTitle('similarProducts'),
      },
    };
  }
}
