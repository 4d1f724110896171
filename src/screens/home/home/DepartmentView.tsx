import { memo } from 'react';
import { useSelector } from 'react-redux';
import { CmsSlotRenderer } from '#/components/cms/CmsSlotRenderer';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { UserSelector } from '#/features/user/UserSelector';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { HomeFooter } from '../footer/HomeFooter';
import { PageScroller } from '../PageScroller';
import type { DepartmentPage } from '../useDepartmentTabs';
import type { HomePresses } from './useHomePresses';

interface Props {
  page: DepartmentPage;
  navigation: AppNavigation;
  presses: HomePresses;
  onBuyAgainAddToBasketClicked: () => void;
}

/** The home page of one department. */
export const DepartmentView = memo(function DepartmentView({ page, navigation, presses, ...props }: Props) {
  const offer = useModel(RecommendationSelector.getMonetateOfferModelForHome);
  const html = useSelector(RecommendationSelector.getHTMLData);
  const buyAgain = useModel(UserSelector.getBuyAgainProducts);
  return (
    <PageScroller>
      <CmsSlotRenderer
        navigation={navigation}
        componentData={page.cmsData}
        slotOrder={ConfigHelper.getDepartmentPageSlotOrder(page.code)}
        stackName={StackNames.home}
        screenName={RouteNames.home}
        categoryName={ConfigHelper.getCategoryName()}
        actionName={`${page.code}department`}
        isThemeSupport
        isDeptEnabledAmplience={page.isDeptEnabledAmplience}
        monetateData={offer}
        monetateHTMLData={html}
        buyAgainProductList={buyAgain}
        onBuyAgainAddToBasketClicked={props.onBuyAgainAddToBasketClicked}
        onSocialPress={presses.onSocialBannerPress}
        onLocationPress={presses.onLocationPress}
      >
        <HomeFooter navigation={navigation} presses={presses} />
      </CmsSlotRenderer>
    </PageScroller>
  );
});
