import { useWhileInFront } from '#/components/hooks/useWhileInFront';
import { GA } from '#/events/GA';
import { GAActions } from '#/events/GAActions';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { LoyaltyStepParams } from '../flow/LoyaltyStepParams';
import { useLoyaltyStep } from '../flow/useLoyaltyStep';
import { LoyaltyPage } from '../LoyaltyPage';
import { LoyaltyNewClaimView } from './LoyaltyNewClaimView';

export function LoyaltyClaimNewScreen({ route }: ScreenProps<LoyaltyStepParams>) {
  const { isCreatingAccount } = route.params;
  const loyalty = useWhileInFront(useModel(LoyaltySelector.loyaltyToLink));
  const { flow, title, abandon } = useLoyaltyStep({
    step: 'found',
    screenName: GA.loyaltyClaimPage,
    viewAction: isCreatingAccount ? GAActions.view : GAActions.loyaltyFoundViewed,
    isVerified: loyalty?.verifiedUser,
    isCreatingAccount,
  });
  return (
    <LoyaltyPage title={title} hasCross onBack={() => abandon()} isChanging={flow.isBusy}>
      {loyalty && <LoyaltyNewClaimView loyalty={loyalty} flow={flow} />}
    </LoyaltyPage>
  );
}
