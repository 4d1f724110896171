import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import { useLocale } from '#/i18n/useLocale';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { LoyaltyPage } from '../LoyaltyPage';
import { LoyaltyConfirmationView } from './LoyaltyConfirmationView';

export function LoyaltyConfirmationScreen({
  navigation,
  route,
}: ScreenProps<ParamsOf<'LoyaltyConfirmationScreen'>>) {
  const locale = useLocale();
  const loyalty = useModel(LoyaltySelector.loyalty);
  return (
    <LoyaltyPage onBack={navigation.popToTop}>
      {loyalty && (
        <LoyaltyConfirmationView isNewlyCreated={route.params.created} loyalty={loyalty} locale={locale} />
      )}
    </LoyaltyPage>
  );
}
