import { AccountButton } from '#/components/account/AccountButton';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { lineLimit } from '#/theme/lineLimit';
import { Copy } from '../Copy';
import { LoyaltyCardSmall } from '../cards/LoyaltyCardSmall';
import { ContactLine } from './ContactLine';
import { ThankYouCard } from './ThankYouCard';

interface Props {
  isNewlyCreated?: boolean;
  loyalty: Loyalty;
  locale: Locale;
}

export function LoyaltyConfirmationView({ isNewlyCreated, loyalty, locale: { loyaltyProgram } }: Props) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  function startShopping(): void {
    navigation.popToTop();
    navigation.navigate(RouteNames.home);
  }
  return (
    <>
      <ThankYouCard title={t('common:congratulations')}>
        <Copy look="note" numberOfLines={lineLimit(2)} testId="txtToken">
          {t(`${loyaltyProgram}Account${isNewlyCreated ? 'CreatedAndLinked' : 'Linked'}`)}
        </Copy>
        <Copy look="note" testId="txtDescription">
          {t('startEarningPoints')}
        </Copy>
      </ThankYouCard>
      <LoyaltyCardSmall loyalty={loyalty} type={loyaltyProgram} />
      <AccountButton
        title={t('checkOut:startShopping')}
        onPress={startShopping}
        testIdButton="btnStartShopping"
        testIdTitle="txtStartShopping"
      />
      <ContactLine testId="txtDescription" />
    </>
  );
}
