import { useCallback } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Touchable } from '#/components/atoms/Touchable';
import { CmsSlotRenderer } from '#/components/cms/CmsSlotRenderer';
import { isBlankPage } from '#/components/cms/pagePlan';
import { useLoaded } from '#/components/hooks/useLoaded';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { Page } from '#/components/page/Page';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GAActions } from '#/events/GAActions';
import { CmsPageService } from '#/features/home/CmsPageService';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { findImage, Images } from '#/theme/Images';
import { withoutQuery } from '#/utils/withoutQuery';
import { LoadedPage } from '../LoadedPage';

export interface ConceptLandingParams {
  readonly navigationLink: string;
  readonly title?: string;
}

/** The page of one brand inside the multi-brand store. */
export function ConceptLandingScreen({ navigation, route }: ScreenProps<ConceptLandingParams>) {
  const link = withoutQuery(route.params.navigationLink);
  const brand = link.split('/').at(-1) ?? '';
  const offer = useModel(RecommendationSelector.getMonetateOfferModelForHome);
  const loaded = useLoaded(useCallback(() => CmsPageService.getConceptSpecificCmsPage(link), [link]));
  const logo = ConfigHelper.getImageSrc(link);
  const page = loaded.value;
  const slotOrder = ConfigHelper.getConceptLandingPagev2SlotOrder(brand);
  const isBlank = !page || isBlankPage(page, slotOrder);

  const search = () => {
    const name =
      navigation.stackId === RouteNames.homeStack ? RouteNames.homeSearchScreen : RouteNames.search;
    navigation.goBack();
    NavigationService.navigationToScreenByStackAction('push', name, { shouldFocusKeyboard: true });
  };
  const header = (
    <NavToolbar
      displayBackArrow
      title={route.params.title}
      logo={logo !== ''}
      logoSrc={findImage(logo)}
      onBackPress={navigation.goBack}
      renderRight={
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={I18nService.t('discovery:searchPlaceHolder')}
          hitSlop={12}
          onPress={search}
        >
          <Image source={Images.searchIcon} style={styles.search} />
        </Touchable>
      }
    />
  );
  return (
    <Page header={isBlank ? header : undefined}>
      <LoadedPage loaded={loaded} isBlank={isBlank}>
        {header}
        <CmsSlotRenderer
          navigation={navigation}
          componentData={page}
          slotOrder={slotOrder}
          stackName={RouteNames.searchStack}
          screenName={RouteNames.conceptLandingScreen}
          categoryName={ConfigHelper.getCategoryName()}
          actionName={brand + GAActions.brandPage}
          monetateData={offer}
          isThemeSupport={ConfigHelper.isThemeSupport}
          isDeptEnabledAmplience={ConfigHelper.isAmplienceBrandEnabled(brand.toLowerCase())}
        />
      </LoadedPage>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { width: 20, height: 20 } });
