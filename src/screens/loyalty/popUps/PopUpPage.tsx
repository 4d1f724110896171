import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { GALabel } from '#/events/GALabel';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { PopUp } from './usePopUp';

interface Props {
  popUp: PopUp;
  /** A line under the header, for a white page. */
  isRuled?: boolean;
  children: ReactNode;
}

export function PopUpPage({ popUp, isRuled, children }: Props) {
  const { t } = useTranslation();
  return (
    <HardwareBackHandler navigation={useAppNavigation()} onBack={popUp.close}>
      <View style={styles.page}>
        <StatusBarView />
        <NavToolbar
          title={t('screenTitle:joinVelora')}
          leftButtonText={t('skip')}
          displayBackArrow={PlatformUtils.isAndroid()}
          displayCross
          displayCrossColor={theme.colors.black}
          onBackPress={() => popUp.decline(GALabel.skip)}
          containerStyle={isRuled && styles.ruled}
        />
        <View style={styles.page}>{children}</View>
        <SpinnerOverlay visible={popUp.accept.isBusy} />
      </View>
    </HardwareBackHandler>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.lightGray },
});
