import { useMemo } from 'react';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { MonetateOfferModel } from '#/features/recommendations/models/MonetateOfferModel';
import { I18nService } from '#/i18n/I18nService';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { StringUtils } from '#/utils/StringUtils';
import { ProductRecommendationsComponent } from '../recommendations/ProductRecommendationsComponent';
import { ReviewPurchasesBanner } from '../reviews/ReviewPurchasesBanner';
import { HtmlContentBlock } from './html/HtmlContentBlock';
import { StaticWebContentBlock } from './html/StaticWebContentBlock';
import type { LocalKind } from './pagePlan';
import { PersonalOfferStrip } from './strips/PersonalOfferStrip';
import { UspMessageStrip } from './strips/UspMessageStrip';
import type { SlotActions } from './useSlotActions';

/** What a screen has for the slots that the app fills itself. */
export interface LocalContent {
  readonly navigation: AppNavigation;
  readonly screenName?: string;
  readonly monetateData?: MonetateOfferModel;
  readonly monetateHTMLData?: string | null;
  readonly buyAgainProductList?: ProductRecommendations;
  /** Called when the product to be added is loaded. */
  readonly onBuyAgainAddToBasketClicked?: () => void;
}

interface Props {
  kind: LocalKind;
  name: string;
  index: number;
  content: LocalContent;
  actions: SlotActions;
}

/** A block that the configured order of slots names and the app makes itself. */
export function LocalSlot({ kind, name, index, content, actions }: Props) {
  const { navigation, monetateHTMLData: html } = content;
  switch (kind) {
    case 'webPage': {
      const url = ConfigHelper.getStaticWebURL(name);
      return (
        StringUtils.isValidUrl(url) && (
          <StaticWebContentBlock index={index} url={url} onPressLink={actions.onCategoryBannerPress} />
        )
      );
    }
    case 'promises':
      return (
        content.screenName === RouteNames.home && <UspMessageStrip data={ConfigHelper.getHomeUSPMessages()} />
      );
    case 'offer':
      return <PersonalOfferStrip offer={content.monetateData} onPress={actions.onCarouselPress} />;
    case 'reviews':
      return <ReviewPurchasesBanner navigation={navigation} />;
    case 'html':
      return !!html && <HtmlContentBlock htmlString={html} navigation={navigation} />;
    case 'buyAgain':
      return <BuyAgainRail content={content} actions={actions} />;
  }
}

function BuyAgainRail({ content, actions }: Pick<Props, 'content' | 'actions'>) {
  const { buyAgainProductList: list } = content;
  const titled = useMemo(
    () => list && new ProductRecommendations({ ...list, title: I18nService.t('common:BuyItAgain') }),
    [list],
  );
  if (!titled?.products.length) return null;
  return (
    <ProductRecommendationsComponent
      recommendations={titled}
      onCmsRailPress={actions.onCmsRailPress}
      isDividerPresent={false}
      recommendationsScreenID="home"
      isRecommendationCartEnabled
      recAddToBasketTitle={I18nService.t('discovery:AddToBasket')}
      onRailClicked={content.onBuyAgainAddToBasketClicked}
    />
  );
}
