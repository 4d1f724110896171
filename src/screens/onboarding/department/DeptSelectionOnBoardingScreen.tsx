import { Fragment, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { MoengageManager } from '#/analytics/MoengageManager';
import { Spinner } from '#/components/atoms/Spinner';
import { CmsCarouselLayout } from '#/components/cms/sections/CmsCarouselLayout';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { Page } from '#/components/page/Page';
import { SafeBottom } from '#/components/page/SafeBottom';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import type { Banner } from '#/features/home/models/Banner';
import { DefaultDepartment } from '#/links/DefaultDepartment';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { OnBoardingLogo } from './OnBoardingLogo';
import { ShopAllButton } from './ShopAllButton';
import { useDepartmentChoice } from './useDepartmentChoice';

/** Which department should the shop open on? */
export function DeptSelectionOnBoardingScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const { isLoading, error, carousels, hasChoice, load } = useDepartmentChoice();

  useEffect(() => {
    dispatch(AnalyticsActions.trackScreenName({ ga: 'OnBoarding', cs: 'OnBoarding' }));
  }, [dispatch]);

  const choose = async (link?: string) => {
    if (!link) return;
    await DefaultDepartment.saveDepartment(link);
    MoengageManager.instance.updateCustomGenderAtt(link);
    navigation.navigate(RouteNames.app);
  };

  const bannerViewed = (banner: Banner, position: number) => {
    if (banner.isTrackSent) return;
    banner.isTrackSent = true;
    dispatch(
      AnalyticsActions.trackEvent({
        event: ConfigHelper.getCategoryName(),
        eventAction: 'Onboarding_Impressions',
        eventLabel: `Slot${position}_${banner.linkUrlText}`,
      }),
    );
  };

  return (
    <Page>
      <SafeBottom>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        >
          <OnBoardingLogo />
          {isLoading ? (
            <Spinner color={theme.colors.black} style={styles.wait} />
          ) : (
            <ContentStateView
              error={error}
              empty={!hasChoice}
              // Without anything to choose from there is still a shop.
              renderError={
                <>
                  <ErrorRetryView text={error} onPress={load} />
                  <ShopAllButton />
                </>
              }
              renderEmpty={<ShopAllButton />}
              renderComponent={carousels.map((component) => (
                <Fragment key={component.componentId}>
                  <CmsCarouselLayout
                    component={component}
                    layoutType={component.layoutName}
                    layoutTheme={component.themeName}
                    isSocialMediaComponent={false}
                    onCarouselPress={choose}
                    bannerViewed={bannerViewed}
                    categoryName={ConfigHelper.getCategoryName()}
                    actionName="Onboarding"
                    scrollEnabled={false}
                  />
                  {component.enableShopAllButton && <ShopAllButton />}
                </Fragment>
              ))}
            />
          )}
        </ScrollView>
      </SafeBottom>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  wait: { flex: 1 },
});
