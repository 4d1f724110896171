import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { Page } from '#/components/page/Page';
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
      <Page
        header={
          <NavToolbar
            title={t('screenTitle:joinVelora')}
            leftButtonText={t('skip')}
            displayBackArrow={PlatformUtils.isAndroid()}
            displayCross
            displayCrossColor={theme.colors.black}
            onBackPress={() => popUp.decline(GALabel.skip)}
            containerStyle={isRuled && styles.ruled}
          />
        }
        isChanging={popUp.accept.isBusy}
      >
        {children}
      </Page>
    </HardwareBackHandler>
  );
}

const styles = StyleSheet.create({
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.lightGray },
});
