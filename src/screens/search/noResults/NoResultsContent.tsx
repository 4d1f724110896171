import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { CmsSlotRenderer } from '#/components/cms/CmsSlotRenderer';
import { useLoaded } from '#/components/hooks/useLoaded';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import { CmsPageService } from '#/features/home/CmsPageService';
import { sitePage } from '#/features/home/contentRequest';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { NavigationUtils } from '#/links/NavigationUtils';
import { openWebPage } from '#/links/openWebPage';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { ThemeService } from '#/theme/ThemeService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { searchEvents } from '../searchEvents';
import { NoResultsBlock } from './NoResultsBlock';

interface Props {
  searchItem: string;
  /** Under the search field, not on a screen of its own. */
  isEmbedded?: boolean;
}

function loadPage() {
  const themeName = ThemeService.getCurrentThemeName;
  const name = ThemeService.getComponentLayout({ name: 'noSearchResultPageID', themeName });
  return CmsPageService.getInHouseLandingCmsPage(sitePage(name ?? ''));
}

/** Tips and ways out for a text that finds nothing, above what the shop offers in its place. */
export function NoResultsContent({ searchItem, isEmbedded }: Props) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const hasSearchHeader = ConfigHelper.isSearchHeaderEnabled();

  const report = useEffectEvent(() => hasSearchHeader && dispatch(searchEvents.nothingFound(searchItem)));
  useEffect(() => void report(), []);
  const { value: page, error, reload } = useLoaded(loadPage);

  const showPage = (label: string, data: ParamsOf<'CommonWebViewScreen'>['data']) => {
    dispatch(searchEvents.wayOutTaken(label));
    openWebPage(navigation, data);
  };

  return (
    <ContentStateView
      error={error}
      loading={!page}
      onErrorPress={reload}
      renderComponent={
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          stickyHeaderIndices={PlatformUtils.isAndroid() && !hasSearchHeader ? [0] : undefined}
          contentContainerStyle={{ paddingBottom: isEmbedded ? 20 : 120 }}
        >
          <NoResultsBlock
            searchItem={searchItem}
            onFindStore={() => {
              dispatch(searchEvents.wayOutTaken(GALabel.storeLocator));
              navigation.open(RouteNames.storeLocation);
            }}
            onHelp={() =>
              showPage(GALabel.help, new NavigationNode(false, 'STATIC', ConfigHelper.getHelpCentreLink()))
            }
            onContact={() => showPage(GALabel.contactUs, NavigationUtils.getContactUsNavigationNode())}
          />
          <CmsSlotRenderer
            navigation={navigation}
            componentData={page}
            slotOrder={ConfigHelper.getNoSearchResultSlots()}
            stackName={RouteNames.searchStack}
            screenName={GAEvents.emptySearch}
            categoryName={GAEvents.emptySearch}
            actionName={GAEvents.emptySearch}
            isThemeSupport={false}
          />
        </ScrollView>
      }
    />
  );
}
