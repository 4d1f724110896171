import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AccountButton } from '#/components/account/AccountButton';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { Copy } from '../Copy';
import { loyaltyLook } from '../loyaltyLook';
import type { PopUp } from './usePopUp';

interface Props {
  popUp: PopUp;
  /** Leads up to the link to the programme's terms. */
  agreement: string;
  children: ReactNode;
}

/** The offer, and under it the terms where the storefront shows them. */
export function PopUpPanel({ popUp, agreement, children }: Props) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  function openTerms(): void {
    const link = ConfigHelper.getVeloraProgramTnCLink();
    const data = NavigationUtils.createStaticNavigationNode(link, t('common:termsAndConditions'));
    navigation.push(RouteNames.myAccountWebViewAuth, { data });
    popUp.clicked(GALabel.termsAndConditions);
  }
  return (
    <ScrollView style={styles.panel} showsVerticalScrollIndicator={false}>
      <SafeAreaView edges={['bottom']} style={styles.content}>
        {children}
        {ConfigHelper.shouldEnableVeloraTnCSection() && (
          <View style={loyaltyLook.centered}>
            <Copy look="note" isCentered testId="lblTermsConditions">
              {agreement}
            </Copy>
            <View style={styles.line}>
              <AccountButton
                type="link"
                title={t('veloraTnC')}
                onPress={openTerms}
                testIdButton="btnTermsConditions"
                testIdTitle="txtTermsConditions"
              />
              {I18nService.isRTL && <Copy look="note">{t('screenTitle:velora')}</Copy>}
            </View>
          </View>
        )}
      </SafeAreaView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: theme.colors.white },
  content: { gap: 16, paddingHorizontal: 20, paddingVertical: 24 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
