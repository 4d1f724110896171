import type { StoryGroup } from '#/components/stories/StoryGroup';

type StoryModule = Promise<{ readonly group: StoryGroup }>;

/** Every group by its file's name. A story's module is loaded when it is drawn, so the shop does not pay for it. */
export const stories: Readonly<Record<string, () => StoryModule>> = {
  BackArrow: () => import('#/components/atoms/BackArrow.stories'),
  Button: () => import('#/components/atoms/Button.stories'),
  CircularTextLabel: () => import('#/components/atoms/CircularTextLabel.stories'),
  Checkbox: () => import('#/components/atoms/Checkbox.stories'),
  Dropdown: () => import('#/components/atoms/Dropdown.stories'),
  Icon: () => import('#/components/atoms/Icon.stories'),
  Image: () => import('#/components/atoms/Image.stories'),
  RadioButton: () => import('#/components/atoms/RadioButton.stories'),
  Text: () => import('#/components/atoms/Text.stories'),
  AlertModal: () => import('#/components/molecules/AlertModal.stories'),
  AttributedLabel: () => import('#/components/molecules/AttributedLabel.stories'),
  ListItem: () => import('#/components/molecules/ListItem.stories'),
  NavToolbar: () => import('#/components/molecules/NavToolbar.stories'),
  NoSearchResults: () => import('#/components/molecules/NoSearchResults.stories'),
  ModalNavToolbar: () => import('#/components/molecules/ModalNavToolbar.stories'),
  LabelWithAlert: () => import('#/components/molecules/LabelWithAlert.stories'),
  LoyaltyLinkStatus: () => import('#/components/molecules/LoyaltyLinkStatus.stories'),
  SearchBar: () => import('#/components/molecules/SearchBar.stories'),
  Form: () => import('#/components/forms/Form.stories'),
  AutoScrollCarousel: () => import('#/components/organisms/AutoScrollCarousel.stories'),
  PagedCarousel: () => import('#/components/organisms/PagedCarousel.stories'),
  TabMenuRails: () => import('#/components/organisms/TabMenuRails.stories'),
  GestureHandler: () => import('#/components/organisms/GestureHandler.stories'),
  WebViewModal: () => import('#/components/organisms/WebViewModal.stories'),
  CmsCarouselLayout: () => import('#/components/cms/CmsCarouselLayout.stories'),
  ContentStateView: () => import('#/components/organisms/ContentStateView.stories'),
  LongList: () => import('#/components/stories/LongList.stories'),
  LongTexts: () => import('#/components/stories/LongTexts.stories'),
  ToastMessageView: () => import('#/components/alerts/ToastMessageView.stories'),
};
