import { memo } from 'react';
import { Keyboard } from 'react-native';
import { useDebouncedPress } from '#/components/atoms/useDebouncedPress';
import { CmsSlotRenderer } from '#/components/cms/CmsSlotRenderer';
import { PersonalOfferStrip } from '#/components/cms/strips/PersonalOfferStrip';
import { useSlotActions } from '#/components/cms/useSlotActions';
import { SearchBar } from '#/components/molecules/SearchBar';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import { HomeSelector } from '#/features/home/HomeSelector';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { HomeFooter } from '../footer/HomeFooter';
import { TabMenu } from '../header/TabMenu';
import { PageScroller } from '../PageScroller';
import { hasOwnSearchBar } from './hasOwnSearchBar';
import type { HomePresses } from './useHomePresses';

interface Props {
  navigation: AppNavigation;
  presses: HomePresses;
}

/** The one home page of a storefront without department tabs. */
export const CrossDepartmentView = memo(function CrossDepartmentView({ navigation, presses }: Props) {
  const data = useModel(HomeSelector.getCmsData);
  const navigationNodes = useModel(HomeSelector.getHomeNavigationNodes);
  const offer = useModel(RecommendationSelector.getMonetateOfferModelForHome);
  const { onCarouselPress } = useSlotActions({ navigation, stackName: StackNames.home });
  const hasSearchBar = hasOwnSearchBar();
  const openSearch = () => navigation.push(RouteNames.homeSearchScreen, { shouldFocusKeyboard: true });
  const touchSearch = useDebouncedPress(openSearch, 200);
  const { isThemeSupport } = ConfigHelper;
  return (
    <PageScroller stickyHeaderIndices={hasSearchBar ? [0] : undefined}>
      {hasSearchBar && (
        <SearchBar
          editable
          onFocus={Keyboard.dismiss}
          onTouchStart={touchSearch}
          onViewPress={touchSearch}
          triggerModal={openSearch}
        />
      )}
      <PersonalOfferStrip offer={offer} onPress={onCarouselPress} />
      {data && <TabMenu items={navigationNodes} onItemPress={presses.onMenuItemPress} />}
      {data && (
        <CmsSlotRenderer
          navigation={navigation}
          componentData={data}
          slotOrder={ConfigHelper.getHomePageSlotsOrder()}
          stackName={StackNames.home}
          screenName={RouteNames.home}
          categoryName={isThemeSupport ? ConfigHelper.getCategoryName() : GAEvents.homePage}
          actionName={isThemeSupport ? GAActions.crossDepartment : ''}
          onSocialPress={presses.onSocialBannerPress}
          onLocationPress={presses.onLocationPress}
        >
          <HomeFooter navigation={navigation} presses={presses} />
        </CmsSlotRenderer>
      )}
    </PageScroller>
  );
});
