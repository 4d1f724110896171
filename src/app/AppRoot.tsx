import { useEffect, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { LogBox, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { waitingRoom } from '#/api/waitingRoom';
import { AppStateService } from '#/boot/AppStateService';
import { ToastHost } from '#/components/alerts/ToastHost';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { ConfigHelper } from '#/config/ConfigHelper';
import { NetworkLogLauncher } from '#/devtools/NetworkLogLauncher';
import { StoreProviderService } from '#/events/StoreProviderService';
import { I18nService } from '#/i18n/I18nService';
import { NavigationService } from '#/navigation/NavigationService';
import { hideLaunchImage, keepLaunchImage } from '#/platform/device/launchImage';
import { outliveErrors } from '#/platform/device/outliveErrors';
import { layoutDirection } from '#/platform/look/direction';
import { codeUpdate } from '#/platform/vendors/codeUpdate';
import { startCrashReports } from '#/platform/vendors/startCrashReports';
import { DialogHost } from '#/platform/views/dialog';
import { GestureRoot } from '#/platform/views/GestureRoot';
import { KeyboardRoom } from '#/platform/views/KeyboardRoom';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { ThemeContextProvider } from '#/theme/ThemeContextProvider';
import { logger } from '#/utils/logger';
import { AppNavigator } from './AppNavigator';
import { BackExitHandler } from './BackExitHandler';
import { followOutsideLinks } from './followOutsideLinks';
import { NetworkStatusListener } from './NetworkStatusListener';
import { ScreenBoundary } from './ScreenBoundary';
import { startSteps } from './startSteps';
import { createStore } from './store';
import { WaitingRoomHost } from './WaitingRoomHost';

startCrashReports(DeviceUtils.codeBundleId());
keepLaunchImage();
LogBox.ignoreLogs(['Non-serializable values']); // routes carry callbacks and models on purpose
I18nService.init();
const store = createStore();
StoreProviderService.init(() => store);

function onFirstScreen() {
  hideLaunchImage();
  outliveErrors();
}

const noWayBack = { canGoBack: () => false, goBack: () => {} };

export function AppRoot() {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const stopUpdates = codeUpdate.follow(() => NavigationService.isMidway() || !!waitingRoom.page());
    const stopLinks = followOutsideLinks();
    startSteps()
      // A phone whose stores cannot be read still gets its shop.
      .catch((error) => {
        logger.error('A start step failed', error);
        return false;
      })
      .then((isRestarting) => setReady(!isRestarting));
    return () => {
      stopUpdates();
      stopLinks();
      AppStateService.unsubscribe();
    };
  }, []);

  if (!isReady) return null;
  return (
    <I18nextProvider i18n={I18nService.instance}>
      <Provider store={store}>
        <HardwareBackHandler onBack={BackExitHandler.onBackExit}>
          <ThemeContextProvider>
            <GestureRoot style={styles.fill}>
              <KeyboardRoom>
                <SafeAreaProvider>
                  <View style={styles.fill} dir={layoutDirection()} onLayout={onFirstScreen}>
                    {/* Screens have their own; this one is for the tab bar and the navigators. */}
                    <ScreenBoundary name="The app" navigation={noWayBack}>
                      <AppNavigator />
                    </ScreenBoundary>
                    <ToastHost />
                    <DialogHost />
                    <WaitingRoomHost />
                    <NetworkStatusListener />
                    {ConfigHelper.isDebugMode && <NetworkLogLauncher />}
                  </View>
                </SafeAreaProvider>
              </KeyboardRoom>
            </GestureRoot>
          </ThemeContextProvider>
        </HardwareBackHandler>
      </Provider>
    </I18nextProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
