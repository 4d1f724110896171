import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/atoms/Button';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { I18nService } from '#/i18n/I18nService';
import { DefaultDepartment } from '#/links/DefaultDepartment';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

const event = (what: 'Impressions' | 'Clicked') =>
  AnalyticsActions.trackEvent({
    event: ConfigHelper.getCategoryName(),
    eventAction: `Onboarding_${what}`,
    eventLabel: 'Shop all departments',
  });

/** Opens the shop without a department of one's own. */
export function ShopAllButton() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(event('Impressions'));
  }, [dispatch]);

  const shopAll = async () => {
    await DefaultDepartment.saveDepartment('/department/cross');
    dispatch(event('Clicked'));
    NavigationService.navigationToScreen(RouteNames.app);
  };
  const bar = {
    image: Images.longArrowRight,
    imageStyle: [styles.arrow, I18nService.isRTL && styles.mirrored],
    containerStyle: styles.bar,
  };
  return (
    <Button
      title={I18nService.t('discovery:shopAllDepartments')}
      textType="bold"
      viewClassName="onBoarding:ctaButton"
      touchableStyle={styles.button}
      onPress={shopAll}
      testIdButton="btnShopAll"
      testIdTitle="ttlShopAll"
      {...(!ConfigHelper.isConceptOrvella() && bar)}
    />
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: theme.layout.screenPadding, marginVertical: 16 },
  bar: { justifyContent: 'space-between' },
  arrow: { width: 32, height: 16, tintColor: theme.colors.white },
  mirrored: { transform: [{ scaleX: -1 }] },
});
