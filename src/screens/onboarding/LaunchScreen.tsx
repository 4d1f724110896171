import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { FlashMessages } from '#/alerts/FlashMessages';
import { NotificationManager } from '#/analytics/NotificationManager';
import { Button } from '#/components/atoms/Button';
import { Spinner } from '#/components/atoms/Spinner';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { askForConnection } from './askForConnection';
import { openShop } from './openShop';

/** The brand's logo while the app comes up, and a way to try again when it does not. */
export function LaunchScreen() {
  const dispatch = useDispatch();
  // The first one: a new theme brings a new function, which must not start the app again.
  const { setTheme } = useRef(useTheme()).current;
  const [isRetry, setRetry] = useState(false);

  const start = useCallback(async () => {
    setRetry(false);
    // What an earlier start has said. A notice that goes by itself may have been raised on the way here.
    if (FlashMessages.current()?.autoHide === false) AlertHelper.dismiss();
    try {
      if (await askForConnection(dispatch, true)) {
        const problem = await openShop(dispatch, setTheme);
        if (!problem) return;
        AlertHelper.error({ title: problem, autoHide: false });
      }
    } catch (error) {
      logger.error('The app did not start', error);
      AlertHelper.error({ title: I18nService.t('common:genericError'), autoHide: false });
    }
    setRetry(true);
  }, [dispatch, setTheme]);

  useEffect(() => {
    NotificationManager.getInstance();
    start();
  }, [start]);

  return (
    <View style={styles.page}>
      {PlatformUtils.isAndroid() && <StatusBarView />}
      <View style={styles.middle}>
        <Image
          source={Images.splashScreenImage}
          resizeMode="contain"
          style={!ConfigHelper.disableSplashLogoStyle() && styles.logo}
          accessibilityLabel={ConceptUtils.getLocalizedConceptName()}
          {...AutomationUtils.testProps('iLogo')}
          accessible
        />
      </View>
      <View style={styles.bottom}>
        {isRetry ? (
          <Button
            title={I18nService.t('common:retry')}
            containerStyle={styles.retry}
            onPress={start}
            testIdButton="btnRetry"
            testIdTitle="ttlRetry"
          />
        ) : (
          // The theme's own colour for it is that of the page.
          <Spinner
            size="large"
            color={theme.colors.primaryColor}
            {...AutomationUtils.testProps('aiLoading')}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.splashScreenBackgroundColor },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 320, height: 320 },
  bottom: { position: 'absolute', start: 0, end: 0, bottom: 20, marginBottom: 100, alignItems: 'center' },
  retry: { marginVertical: 30, backgroundColor: theme.colors.primaryColor },
});
