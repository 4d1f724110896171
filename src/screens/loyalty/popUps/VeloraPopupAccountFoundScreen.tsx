import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { GALabel } from '#/events/GALabel';
import { leftToRight } from '#/i18n/leftToRight';
import { useTranslation } from '#/i18n/useTranslation';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { theme } from '#/theme/theme';
import { Copy } from '../Copy';
import { LoyaltyCard } from '../cards/LoyaltyCard';
import { loyaltyLook } from '../loyaltyLook';
import { CamelButton } from './CamelButton';
import { PopUpPage } from './PopUpPage';
import { PopUpPanel } from './PopUpPanel';
import { usePopUp } from './usePopUp';

const frame = [theme.colors.camel, theme.colors.lightKhaki] as const;

export function VeloraPopupAccountFoundScreen({
  navigation,
  route,
}: ScreenProps<ParamsOf<'VeloraPopupAccountFoundScreen'>>) {
  const { t } = useTranslation('myAccount');
  const popUp = usePopUp('Link');
  const found = (key: string) => String(route.params.lookupResponse?.[key] ?? '');
  const name = found('firstName');
  const greeting = name ? `${t('hey')} ${name}!` : `${t('hey')}!`;
  function notMyAccount(): void {
    popUp.decline(GALabel.notMyAccount);
    NavigationUtils.navigateToLoyalty(navigation);
  }
  return (
    <PopUpPage popUp={popUp}>
      <LinearGradient colors={frame} start={[0, 0]} end={[1, 0]} style={styles.frame}>
        <PopUpPanel popUp={popUp} agreement={t('linkVeloraTnC')}>
          <View style={loyaltyLook.lines}>
            <Copy look="title" isCentered testId="txtSalutationName">
              {greeting}
            </Copy>
            <Copy isCentered testId="txtAccountFound">
              {t('weFoundVeloraAccount')}
            </Copy>
            <Copy look="strong" isCentered testId="txtAccountFound">
              {leftToRight(`+${found('mobileNumber')}`)}
            </Copy>
          </View>
          <LoyaltyCard cardUserName={found('displayName')} loyaltyNumber={found('cardNumber')} />
          <Copy isCentered testId="lbllinkVeloraPopupDetail">
            {t('linkVeloraPopupDetail')}
          </Copy>
          <CamelButton
            title={t('linkAccountNow')}
            onPress={popUp.accept.run}
            testIdButton="btnLinkYourVeloraAccount"
            testIdTitle="txtLinkYourVeloraAccount"
          />
          <CamelButton
            type="ghost"
            title={t('notMyAccount')}
            onPress={notMyAccount}
            testIdButton="btnNotMyAccount"
            testIdTitle="txtNotMyAccount"
          />
        </PopUpPanel>
      </LinearGradient>
    </PopUpPage>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, padding: 12 } });
