import { AccountButton } from '#/components/account/AccountButton';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { Images } from '#/theme/Images';
import { Copy } from '../Copy';
import { linkingStates } from '../linkingStates';
import { openContactPage } from '../openContactPage';
import { Picture } from '../Picture';

/** Without a record it says that the programme cannot be reached. */
export function LoyaltyErrorView({ loyalty, locale }: { loyalty?: Loyalty; locale: Locale }) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  const texts = linkingStates.of(loyalty).texts ?? 'loyaltyUnreachableError';
  const logo = locale.isRegionGCC
    ? { source: Images.veloraLogo, width: 105, height: 40 }
    : { source: Images.torvaneRewardsLogo, width: 144, height: 32 };
  return (
    <>
      <Picture {...logo} testId="imgLoyaltyLogo" />
      <Copy look="title" testId="txtLoyaltyErrorTitle">
        {t(`${texts}Title`)}
      </Copy>
      <Copy look="note" testId="txtLoyaltyErrorDescription">
        {t(`${texts}Description`)}
      </Copy>
      <AccountButton
        title={t('contactUs')}
        onPress={() => openContactPage(navigation)}
        testIdButton="btnContactUs"
        testIdTitle="txtContactUs"
      />
    </>
  );
}
