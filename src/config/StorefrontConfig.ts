import type { Language } from './language';

/** A value given once for both languages, or once for each. */
export type Localised<T> = T | Partial<Readonly<Record<Language, T>>>;

/** A value given once for both kinds of phone, or once for each. */
export type PerPlatform<T> = T | { readonly ios?: T; readonly android?: T };

export interface Switch {
  readonly isEnabled?: boolean;
}
export type PlatformSwitch = PerPlatform<{ readonly enabled?: boolean }>;

/** Texts by the code that a backend sends. */
export type MessageTable = Readonly<Record<string, Localised<string>>>;

/** Texts that replace the app's own, by namespace and key. */
export type ConfiguredTexts = Readonly<Record<string, Readonly<Record<string, Localised<string>>>>>;

/** A list of slot names by page. */
export type SlotTable = Readonly<Record<string, readonly string[]>>;

type Link = Localised<string>;
/** Switches that are compared with the text "true". */
type TextSwitch = 'true' | 'false';

interface SocialLink extends Switch {
  readonly link?: Link;
}

interface SignInErrors {
  readonly appleBasicDetailsPermissionsError?: Localised<string>;
  readonly appleLoginError?: Localised<string>;
  readonly appleLoginFailedRetry?: Localised<string>;
  readonly appleNotAuthenticated?: Localised<string>;
  readonly appleAuthenticationFailedError?: Localised<string>;
  readonly appleAuthenticationUnknownError?: Localised<string>;
}

interface EndpointSettings {
  readonly hostName?: string;
  readonly baseVersion?: string;
  readonly baseUrlSecure?: string;
  readonly baseUrlCache?: string;
  readonly htmlDomainName?: Link;
  readonly googleMapsUrl?: string;
  readonly domainName?: string;
  readonly currentDomain?: string;
  readonly staticPageBaseUrl?: string;
  readonly staticPageUatCredentials?: string;
  readonly StaticPageUATCredentials?: string;
  readonly lastChangedOn?: string;
}

interface LinkSettings {
  readonly thankYouPageReferralLearnMore?: Link;
  readonly helpReturnPolicy?: Link;
  readonly helpCentreURLFormat?: Link;
  readonly clickCollectUrl?: string;
  readonly staticUrls?: {
    readonly webComponent?: PerPlatform<{ readonly isVisible?: boolean; readonly link?: Link }>;
  };
  readonly blogURL?: Link;
  readonly staticWebURL?: Readonly<Record<string, Link>>;
  readonly mediaLinks?: {
    readonly fbLink?: SocialLink;
    readonly twitterLink?: SocialLink;
    readonly instaLink?: SocialLink;
  };
  readonly notificationCenterDeepLinkUrlPrefix?: Link;
  readonly notificationCenter?: unknown;
  readonly customerCare?: string;
}

interface SearchSettings {
  readonly algolia?: {
    readonly appId?: string;
    readonly apiKey?: string;
    readonly favAppId?: string;
    readonly favApiKey?: string;
    readonly indexPrefix?: string;
    readonly tagFilter?: string;
    readonly productIndex?: string;
    readonly favouritesProductIndex?: string;
    readonly querySuggestionIndex?: string;
    readonly categoryIndex?: string;
    readonly minimumPrice?: number;
  };
  readonly algoliaPostfix?: Readonly<Record<string, string>>;
  readonly isAlgoliaABTestEnabled?: boolean;
  readonly monetateBasedAlgoliaIndexEnabled?: boolean;
  readonly invisibleFilters?: readonly string[];
  readonly filtersHiddenInPLP?: Localised<readonly string[]>;
  readonly isSearchCategoryHidden?: Switch;
  readonly searchHeader?: Switch;
  readonly isProductVariantPLPEnabled?: boolean;
  readonly isPLPAvgReviewsEnabled?: boolean;
  readonly shouldShowAddTobasketOnListingPage?: Switch;
  readonly shouldShowBrowsePromotionOnATCOnPLP?: Switch;
}

interface ContentSettings {
  readonly allowedSlots?: PerPlatform<SlotTable>;
  readonly emptySlot?: readonly string[];
  readonly theme?: { readonly themeName?: string };
  readonly categoryName?: string;
  readonly defaultDepartment?: {
    readonly isStickyDepartmentEnabled?: boolean;
    readonly stickyDepartmentTimestamp?: number;
    readonly fallbackDepartment?: string;
  };
  readonly amplienceConfig?: {
    readonly isAmplienceEnabled?: boolean;
    readonly isAmplienceOnboardingEnabled?: boolean;
    readonly isAmplienceDeptListEnabled?: boolean;
    readonly isAmplienceCateListEnabled?: boolean;
    readonly isAmplienceDepartmentEnabled?: boolean;
    readonly isAmplienceCategoriesEnabled?: boolean;
    readonly amplienceURL?: string;
    readonly amplienceCategories?: Readonly<Record<string, boolean>>;
    readonly amplienceDepartments?: Readonly<Record<string, boolean>>;
    readonly amplienceBrands?: Readonly<Record<string, boolean>>;
  };
  readonly isVisualNavigationEnabled?: boolean;
  readonly isVideoBannerEnabled?: boolean;
  readonly gifBanner?: PlatformSwitch;
  readonly homeMessages?: Localised<readonly { readonly message?: string; readonly image?: string }[]>;
  readonly uspWalkThrough?: { readonly isShowToExistingUser?: boolean; readonly data?: readonly unknown[] };
  readonly isMoreEnabled?: boolean;
  readonly localizationString?: ConfiguredTexts;
  readonly youTubeApiKey?: string;
  readonly modularLookOverview?: Localised<string>;
}

interface PersonalisationSettings {
  readonly serviceAddresses?: Readonly<Record<string, string>>;
  readonly strands?: {
    readonly apiKey?: Localised<string>;
    readonly homeTitle?: Localised<string>;
    readonly messages?: {
      readonly youMayAlsoLike?: Localised<string>;
      readonly customerAlsoViewed?: Localised<string>;
      readonly similarProducts?: Localised<string>;
    };
    readonly dsStrandsShow?: TextSwitch;
    readonly templates?: Readonly<Record<string, string>>;
  };
  readonly monetate?: {
    readonly isMonetateEnabled?: TextSwitch;
    readonly isMonetateRecommendationsEnabled?: TextSwitch;
    readonly isOfferStripEnabled?: TextSwitch | boolean;
    readonly isMonetateFreeShippingPromoEnabled?: TextSwitch | boolean;
    readonly isMonetateCartPageCtaEnabled?: TextSwitch | boolean;
    readonly isSimplifiedAreaSelectorEnabled?: boolean;
    readonly isHybridPDPComponentEnabled?: TextSwitch | boolean;
    readonly showFiltersInPLP?: TextSwitch | boolean;
    readonly isModularPDPEnabled?: TextSwitch | boolean;
    readonly channelId?: string;
  };
}

interface TrackingSettings {
  readonly gtm?: {
    readonly isEnabled?: PerPlatform<boolean>;
    readonly containerId?: PerPlatform<Localised<string>>;
  };
  readonly isGTMSession?: boolean;
  readonly ga?: { readonly trackerId?: PerPlatform<string> };
  readonly contentSquare?: Switch & { readonly isDebugModeOn?: boolean };
  readonly posthogModule?: Switch;
  readonly posthogModuleConfiguration?: { readonly apiHost?: string; readonly apiKey?: string };
  readonly posthogMaskConfiguration?: {
    readonly shouldEnableMasking?: boolean;
    /** Replacement by regular expression. */
    readonly maskValues?: Readonly<Record<string, string>>;
  };
  readonly disallowedEventActions?: readonly string[];
  readonly disallowedEventTypes?: readonly string[];
  readonly campaignTrackingConfiguration?: { readonly isShouldValidateTracking?: boolean };
  readonly installedStoreValues?: Readonly<Record<string, string>>;
  readonly shouldEnableAdvertiserTrackingFb?: string;
  readonly disableFacebookEventTracking?: boolean;
}

interface WaitingRoomSettings {
  readonly shouldShowQueueItVirtualWaitingRoom?: boolean;
  readonly queueItPages?: PerPlatform<readonly string[]>;
  readonly queueItEngineConfig?: PerPlatform<{
    readonly clientId?: string;
    readonly eventOrAlias?: string;
    readonly layoutName?: string;
    readonly arabicLang?: string;
  }>;
  readonly requestTimeOutConfiguration?: { readonly monetate?: number; readonly hybris?: number };
}

interface PaymentSettings {
  readonly currencyISO?: Localised<string>;
  readonly isEmiFeatureEnabled?: boolean;
  readonly supportedPaymentModes?: PerPlatform<readonly string[]>;
  readonly giftCardSupportedPaymentModes?: PerPlatform<readonly string[]>;
  readonly paymentLogos?: Readonly<Record<string, string>>;
  readonly pdpPaymentLogoModule?: {
    readonly ios?: Link;
    readonly android?: Link;
    readonly shouldLoadPaymentLogosCDNImage?: boolean;
  };
  readonly waysOfPaymentModule?: Switch;
  readonly isAmexEnabled?: boolean;
  readonly isTabbyInstallmentEnabled?: boolean;
  readonly paymentErrorMessage?: Readonly<
    Record<string, { readonly title?: Localised<string>; readonly description?: Localised<string> }>
  >;
  readonly showAllowedCardsMessage?: boolean;
  readonly allowedCardsMessage?: Localised<string>;
  readonly isCharityDonationEnabled?: boolean;
  readonly isVatTerritoryEnabled?: boolean;
}

interface BasketSettings {
  readonly isPercentagePromotionDisabled?: boolean;
  readonly offerMessage?: {
    readonly appliedofferAb?: Localised<string>;
    readonly missedofferAb?: Localised<string>;
  };
  readonly bottomFunnelMessages?: Readonly<Record<string, PerPlatform<Localised<string>>>>;
  readonly isQuantityAutoConfig?: boolean;
  readonly cartWishListFeature?: {
    readonly productsPerLoad_cart?: number;
    readonly productsPerLoad_favourites?: number;
    readonly maxProductsInCart?: number;
  };
  readonly saveUndoTimer?: number;
  readonly removeUndoTimer?: number;
}

interface DeliverySettings {
  readonly sameDayDelivery?: {
    readonly isEnable?: boolean;
    readonly SDDTitle?: Localised<string>;
    readonly SDDDescription?: Localised<string>;
    readonly StandardDeliveryTitle?: Localised<string>;
    readonly standardDeliveryDescription?: Localised<string>;
  };
  readonly regionDeliveryEstimate?: string;
  readonly pincodeDeliveryEstimate?: string;
  readonly nextDayDelivery?: Localised<string>;
  readonly twoDaysDelivery?: Localised<string>;
  readonly overwriteDeliveryProposition?: boolean;
  readonly isDeliveryEstimateParamEnabled?: boolean;
  readonly isFodelEnabled?: boolean;
  readonly fodelStationsCount?: string | number;
  readonly fodelLocation?: { readonly latitude?: number; readonly longitude?: number };
  readonly googleMaps?: { readonly apiKey?: string };
  readonly addressPlaceHolder?: {
    readonly addressLine1PlaceHolder?: Localised<string>;
    readonly addressLine2PlaceHolder?: Localised<string>;
  };
  readonly addressTitle?: {
    readonly addressLine1Title?: Localised<string>;
    readonly addressLine2Title?: Localised<string>;
  };
  readonly addressLine1ErrorText?: {
    readonly addressLine1Title?: Localised<string>;
    readonly addressLine2Title?: Localised<string>;
  };
  readonly firstDigitOfPhoneNumber?: readonly (string | number)[];
  readonly isMobileNumberVerificationEnabled?: boolean;
  readonly shouldListAllCountries?: boolean;
  readonly isUserCountryFromHybrisEnabled?: boolean;
}

interface ProductPageSettings {
  readonly simplifiedPDPModule?: Switch;
  readonly buyNowButton?: Switch;
  readonly extendedSizesModule?: Switch;
  readonly groupSizeAndColorVariantsModule?: Switch;
  readonly isPDPVideoEnabled?: boolean;
  readonly isRatingAndReviewOverlayEnabled?: boolean;
  readonly isNonSellableProductHideComponents?: boolean;
  readonly modularFurniture?: { readonly isDisclaimerEnabled?: boolean };
  readonly displayBrandNameLogo?: Switch;
  readonly bestSellerView?: Switch;
  readonly badgeColorMapReStructured?: Readonly<
    Record<string, { readonly bgColor?: string; readonly txtColor?: string }>
  >;
  readonly badgeColorMap?: Readonly<Record<string, string>>;
  readonly isSEOProductURLEnabled?: boolean;
}

interface GiftCardSettings {
  readonly giftCard?: {
    readonly isEnable?: boolean;
    readonly newFlag?: boolean;
    readonly navigationData?: string;
    readonly NumLength?: string;
    readonly PwdLength?: string;
  };
  readonly GiftCardNumLength?: number;
  readonly GiftCardPwdLength?: number;
  readonly GiftCardApiErrorMessages?: MessageTable;
}

interface AccountSettings {
  readonly appleSignIn?: Switch;
  readonly appleSignInErrorMessages?: SignInErrors;
  readonly faceBook?: PerPlatform<{ readonly isSignInEnabled?: boolean; readonly isSignUpEnabled?: boolean }>;
  readonly enableMobileNumberInUseNewFlow?: PlatformSwitch;
  readonly enableResetPasswordNativeFlow?: PlatformSwitch;
  readonly enableVerifyOTPInSignUpCheckout?: PlatformSwitch;
  readonly enableVerifyOTPInSignInCheckout?: PlatformSwitch;
  readonly profileLoyaltyChanges?: PlatformSwitch;
  readonly myAccountLoyaltyChanges?: PlatformSwitch;
  readonly veloraPopupFlowChanges?: PlatformSwitch;
  readonly veloraTnCEnabled?: PlatformSwitch;
  readonly veloraPopUpTnCLink?: Link;
  readonly loyaltyApiErrorMessages?: MessageTable;
  readonly loyaltyApiSuccessMessages?: MessageTable;
}

interface MessageSettings {
  readonly apiErrorMessages?: MessageTable;
  readonly globalMessages?: MessageTable;
  readonly liveChatModule?: {
    readonly isLiveChatEnabled?: Localised<boolean>;
    readonly liveChatGroupId?: number;
    readonly liveChatClientId?: string;
    readonly liveChatLicense?: string;
  };
}

/**
 * Everything that differs between storefronts. Any layer (common table, storefront table, downloaded file)
 * may leave out any key.
 */
export interface StorefrontConfig
  extends EndpointSettings,
    LinkSettings,
    SearchSettings,
    ContentSettings,
    PersonalisationSettings,
    TrackingSettings,
    WaitingRoomSettings,
    PaymentSettings,
    BasketSettings,
    DeliverySettings,
    ProductPageSettings,
    GiftCardSettings,
    AccountSettings,
    MessageSettings {}
