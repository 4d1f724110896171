import { useEffect, useEffectEvent } from 'react';
import { useWhileInFront } from '#/components/hooks/useWhileInFront';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { LoyaltyStepParams } from '../flow/LoyaltyStepParams';
import { loyaltyScreenNames } from '../flow/loyaltyScreenNames';
import { useLoyaltyStep } from '../flow/useLoyaltyStep';
import { LoyaltyPage } from '../LoyaltyPage';
import { codeCalls } from './codeCalls';
import { LoyaltyNewOTPView } from './LoyaltyNewOTPView';

export function LoyaltyOtpNewScreen({ route }: ScreenProps<LoyaltyStepParams>) {
  const loyalty = useWhileInFront(useModel(LoyaltySelector.loyaltyToLink));
  const screenName = loyaltyScreenNames.code(loyalty);
  const { flow, title, abandon } = useLoyaltyStep({ ...route.params, step: 'code', screenName });
  const requestCode = useEffectEvent(() => loyalty && codeCalls.request(flow));
  useEffect(() => void requestCode(), []);
  return (
    <LoyaltyPage title={title} hasCross onBack={() => abandon()} isChanging={flow.isBusy}>
      {loyalty && <LoyaltyNewOTPView loyalty={loyalty} flow={flow} />}
    </LoyaltyPage>
  );
}
