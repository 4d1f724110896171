import { group as ToastMessageView } from '#/components/alerts/ToastMessageView.stories';
import { group as BackArrow } from '#/components/atoms/BackArrow.stories';
import { group as Button } from '#/components/atoms/Button.stories';
import { group as Checkbox } from '#/components/atoms/Checkbox.stories';
import { group as CircularTextLabel } from '#/components/atoms/CircularTextLabel.stories';
import { group as Dropdown } from '#/components/atoms/dropdown/Dropdown.stories';
import { group as Icon } from '#/components/atoms/Icon.stories';
import { group as Image } from '#/components/atoms/Image.stories';
import { group as RadioButton } from '#/components/atoms/RadioButton.stories';
import { group as Text } from '#/components/atoms/Text.stories';
import { group as CmsCarouselLayout } from '#/components/cms/sections/CmsCarouselLayout.stories';
import { group as Form } from '#/components/forms/Form.stories';
import { group as AddToBasketModel } from '#/components/molecules/AddToBasketModel.stories';
import { group as AlertModal } from '#/components/molecules/AlertModal.stories';
import { group as AttributedLabel } from '#/components/molecules/AttributedLabel.stories';
import { group as BasketOfferComponent } from '#/components/molecules/BasketOfferComponent.stories';
import { group as LabelWithAlert } from '#/components/molecules/LabelWithAlert.stories';
import { group as ListItem } from '#/components/molecules/ListItem.stories';
import { group as LoyaltyLinkStatus } from '#/components/molecules/LoyaltyLinkStatus.stories';
import { group as ModalNavToolbar } from '#/components/molecules/ModalNavToolbar.stories';
import { group as NavToolbar } from '#/components/molecules/NavToolbar.stories';
import { group as NoSearchResults } from '#/components/molecules/NoSearchResults.stories';
import { group as SearchBar } from '#/components/molecules/SearchBar.stories';
import { group as ContentStateView } from '#/components/organisms/ContentStateView.stories';
import { group as AutoScrollCarousel } from '#/components/organisms/carousels/AutoScrollCarousel.stories';
import { group as PagedCarousel } from '#/components/organisms/carousels/PagedCarousel.stories';
import { group as GestureHandler } from '#/components/organisms/GestureHandler.stories';
import { group as NavigationItem } from '#/components/organisms/NavigationItem.stories';
import { group as TabMenuRails } from '#/components/organisms/TabMenuRails.stories';
import { group as WebViewModal } from '#/components/organisms/WebViewModal.stories';
import { group as StarRating } from '#/components/product/StarRating.stories';
import { group as ReferralDescription } from '#/components/referral/ReferralDescription.stories';
import { group as BareGrid } from '#/components/stories/BareGrid.stories';
import { group as LongList } from '#/components/stories/LongList.stories';
import { group as LongTexts } from '#/components/stories/LongTexts.stories';
import type { StoryGroup } from '#/components/stories/StoryGroup';
import { group as EmptyBasket } from '#/screens/basket/EmptyBasket.stories';
import { group as BasketGroupHeader } from '#/screens/basket/entries/BasketGroupHeader.stories';
import { group as BasketListItem } from '#/screens/basket/entries/BasketListItem.stories';
import { group as Barcode } from '#/screens/loyalty/cards/Barcode.stories';
import { group as ThankYouCard } from '#/screens/loyalty/older/ThankYouCard.stories';
import { group as OrderHistoryListItem } from '#/screens/orders/history/OrderHistoryListItem.stories';
import { group as ShareButton } from '#/screens/product/share/ShareButton.stories';
import { group as ProductRating } from '#/screens/product/summary/ProductRating.stories';
import { group as DefaultSearchList } from '#/screens/search/landing/lists/DefaultSearchList.stories';
import { group as SearchList } from '#/screens/search/landing/lists/SearchList.stories';
import { group as NavBarFilter } from '#/screens/search/refine/NavBarFilter.stories';
import { group as PriceSlider } from '#/screens/search/refine/PriceSlider.stories';
import { group as RefineColor } from '#/screens/search/refine/RefineColor.stories';

/**
 * The groups by their files' names, in the catalogue's order. They are imported in one piece: what pieces that are
 * loaded one by one have in common, the bundler moves into the script that every shopper gets.
 */
export const stories: Readonly<Record<string, StoryGroup>> = {
  // Atoms
  BackArrow,
  Button,
  CircularTextLabel,
  Dropdown,
  Image,
  RadioButton,
  ShareButton,
  StarRating,
  Text,
  // Molecules
  AddToBasketModel,
  AlertModal,
  AttributedLabel,
  Barcode,
  BasketGroupHeader,
  BasketListItem,
  BasketOfferComponent,
  EmptyBasket,
  ListItem,
  NavBarFilter,
  NavToolbar,
  NoSearchResults,
  OrderHistoryListItem,
  PriceSlider,
  ProductRating,
  ReferralDescription,
  RefineColor,
  SearchBar,
  ThankYouCard,
  // Organisms
  DefaultSearchList,
  NavigationItem,
  SearchList,
  // The rest of the kit, and the pages that journeys and the bench use
  AutoScrollCarousel,
  BareGrid,
  Checkbox,
  CmsCarouselLayout,
  ContentStateView,
  Form,
  GestureHandler,
  Icon,
  LabelWithAlert,
  LongList,
  LongTexts,
  LoyaltyLinkStatus,
  ModalNavToolbar,
  PagedCarousel,
  TabMenuRails,
  ToastMessageView,
  WebViewModal,
};
