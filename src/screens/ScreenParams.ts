import type { AddressListParams } from '#/components/address/AddressListParams';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import type { LoyaltyAnswer } from '#/features/loyalty/LoyaltyAnswer';
import type { XmlRecord } from '#/features/payment/gateway/readXml';
import type { SignInParams, SignUpParams } from '#/features/user/auth/SignInParams';
import type { ListingParams } from '#/links/ListingParams';
import type { ProductParams } from '#/links/ProductParams';
import type { AddAddressParams } from './account/addresses/AddAddressParams';
import type { ConfirmMobileNumberParams } from './account/mobile/ConfirmMobileNumberParams';
import type { MobileNumberInUseParams } from './account/mobile/MobileNumberInUseScreen';
import type { AddressSearchListParams } from './account/places/AddressSearchListScreen';
import type { PreCheckoutParams } from './basket/added/PreCheckoutParams';
import type { BasketParams } from './basket/BasketParams';
import type { AppUpgradeParams } from './blocking/AppUpgradeScreen';
import type { AddGiftCardParams } from './giftCards/add/AddGiftCardParams';
import type { DepartmentListingParams } from './home/departments/DepartmentListingScreen';
import type { HomeParams } from './home/home/HomeScreen';
import type { ConceptLandingParams } from './home/landing/ConceptLandingScreen';
import type { InHouseLandingParams } from './home/landing/InHouseLandingScreen';
import type { LoyaltyStepParams } from './loyalty/flow/LoyaltyStepParams';
import type { OrderDetailsParams } from './orders/details/OrderDetailsParams';
import type { AddNewReviewParams } from './orders/reviews/AddNewReviewScreen';
import type { AddPaymentCardParams } from './payment/card/useAddPaymentCard';
import type { OrderConfirmationParams } from './payment/confirmation/OrderConfirmationParams';
import type { PaymentGatewayParams } from './payment/gateway/PaymentGatewayScreen';
import type { EmiDetailParams } from './payment/instalments/EmiDetailScreen';
import type { PaymentParams } from './payment/PaymentParams';
import type { SearchScreenParams } from './search/landing/SearchScreen';
import type { CategoryFilterParams, RefineParams, RefineSelectionParams } from './search/refine/RefineParams';
import type { StoreSelectionParams } from './shipping/collect/ClickCollectStoreSelectionScreen';
import type { StoreMapSearchParams } from './shipping/collect/StoreMapSearchScreen';
import type { StoreSearchParams } from './shipping/collect/StoreSearchScreen';
import type {
  FodelPlacesListParams,
  FodelStoreDetailsParams,
  FodelStoresListParams,
} from './shipping/pickUp/PickUpParams';
import type { ShippingParams } from './shipping/ShippingParams';
import type { CommonWebViewParams } from './webContent/CommonWebViewScreen';
import type { HtmlWebViewParams } from './webContent/HtmlWebViewScreen';

/** Where the shopper comes from: links tell it to every screen they open. */
interface Origin {
  readonly stackName?: string;
  readonly urlLink?: string;
}

interface FromMenu {
  readonly navigationNode?: NavigationNode;
  readonly navigationUrl?: string;
}

declare module '#/navigation/ScreenParams' {
  /** A screen without a row takes none. Some are told more than they read. */
  interface ScreenParams {
    AddBillingAddressScreen: { readonly shouldShowMobile: boolean };
    AddGiftCardScreen: AddGiftCardParams;
    AddNewReviewScreen: AddNewReviewParams;
    AddPaymentCardScreen: AddPaymentCardParams<XmlRecord>;
    AddressListScreen: AddressListParams;
    AddressSearchListScreen: AddressSearchListParams;
    AppUpgradeScreen: AppUpgradeParams;
    BasketScreen: BasketParams & Origin & { readonly isFromBasket?: boolean };
    CategoryFilterScreen: CategoryFilterParams;
    ClickCollectStoreSelectionScreen: StoreSelectionParams;
    CommonWebViewScreen: CommonWebViewParams;
    ConceptLandingScreen: ConceptLandingParams & Origin;
    ConfirmMobileNumberScreen: ConfirmMobileNumberParams;
    DepartmentListingScreen: DepartmentListingParams &
      FromMenu & { readonly department?: string; readonly categories?: readonly NavigationNode[] };
    DepartmentScreen: Origin & { readonly department: NavigationNode };
    EmiDetailScreen: EmiDetailParams;
    FavouritesScreen: Origin;
    FodelPlacesListScreen: FodelPlacesListParams;
    FodelStoreDetailsScreen: FodelStoreDetailsParams;
    FodelStoresListScreen: FodelStoresListParams;
    GiftCardAddContactDetailsScreen: { readonly isLoggedInFromCart?: boolean };
    GiftCardLandingScreen: ProductParams;
    GiftCardListScreen: { readonly productCode?: string };
    HomeScreen: HomeParams & Origin;
    HtmlWebViewScreen: HtmlWebViewParams;
    InHouseLandingScreen: InHouseLandingParams & Origin & { readonly nodeId?: string };
    LoyaltyClaimNewScreen: LoyaltyStepParams;
    LoyaltyConfirmationScreen: { readonly created: boolean };
    LoyaltyErrorNewScreen: LoyaltyStepParams;
    LoyaltyOtpNewScreen: LoyaltyStepParams;
    MobileNumberInUseScreen: MobileNumberInUseParams;
    MoreScreen: { readonly navigationNode: NavigationNode };
    MyAccountAddAddressScreen: AddAddressParams;
    MyAccountSubScreen: { readonly data: NavigationNode };
    NoSearchResultsScreen: { readonly searchString: string };
    NotificationCentreScreen: Origin;
    NotificationsSettingScreen: Origin;
    OffersScreen: Origin;
    OrderConfirmationScreen: OrderConfirmationParams;
    OrderDetailsScreen: OrderDetailsParams;
    PaymentGatewayScreen: PaymentGatewayParams;
    PaymentScreen: PaymentParams;
    PreCheckoutScreen: PreCheckoutParams & Origin & { readonly name?: string; readonly index?: number };
    ProductDetailsScreen: ProductParams;
    ProductSearchScreen: ListingParams & FromMenu;
    RefineScreen: RefineParams;
    RefineSelectionScreen: RefineSelectionParams;
    ResetPasswordScreen: { readonly token: string };
    SearchScreen: SearchScreenParams;
    ShippingScreen: ShippingParams & { readonly fromScreen?: string };
    ShopMoreBrandsScreen: { readonly navigationNode: NavigationNode };
    SignInScreen: SignInParams & { readonly orderId?: string };
    SignUpScreen: SignUpParams;
    StoreLocationScreen: Origin & { readonly url?: string };
    StoreMapSearchScreen: StoreMapSearchParams;
    StoreSearchScreen: StoreSearchParams;
    VeloraPopupAccountFoundScreen: { readonly lookupResponse: LoyaltyAnswer };
    VeloraPopupBecomeMemberScreen: object;
  }
}
