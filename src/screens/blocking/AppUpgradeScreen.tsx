/*
 * Holds the shopper on a page with the shop's logos and an alert that leads to the store. The
 * alert is raised after the first render, with its text and button title taken from the
 * configuration. Pressing the button first marks this route as answered and then opens the store.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { Page } from '#/components/page/Page';
import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationUtils } from '#/links/NavigationUtils';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { AppStoreUtils } from './AppStoreUtils';

export interface AppUpgradeParams {
  /** The shopper has gone to the store. */
  readonly isAnswered?: boolean;
}

function openUpgrade(): void {
  // The mark comes before the link, because opening the store may send the app to the background.
  NavigationService.navigationToScreen(RouteNames.AppUpgradeScreen, { isAnswered: true });
  // A configured address takes precedence; otherwise the platform decides which store opens.
  if (ConfigHelper.storeUrl) NavigationUtils.openExternalUrl(ConfigHelper.storeUrl);
  else AppStoreUtils.openAppStore();
}

/** This version is too old for the shop. */
export function AppUpgradeScreen() {
  // The empty list of dependencies ties the alert to mounting, so the new route parameter alone
  // does not raise it again.
  useEffect(() => {
    AlertHelper.showAlert('', ConfigHelper.forceUpgradeMessage, {
      text: ConfigHelper.forceUpgradeTitle,
      onPress: openUpgrade,
    });
  }, []);

  // The Arabic logo stands above the English one, and only where the shop supports several
  // languages.
  return (
    <Page color={theme.colors.splashScreenBackgroundColor}>
      <View style={styles.middle}>
        {ConfigHelper.hasMultilingualSupport() && (
          <Image
            source={Images.logoAr}
            resizeMode="contain"
            style={styles.arabic}
            {...AutomationUtils.testProps('iLogoAr')}
          />
        )}
        <Image
          source={Images.logo}
          resizeMode="contain"
          style={styles.english}
          {...AutomationUtils.testProps('iLogo_en')}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  arabic: { width: 240, height: 80 },
  english: { width: 250, height: 80 },
});
