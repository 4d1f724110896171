import { useState } from 'react';
import { useWhileInFront } from '#/components/hooks/useWhileInFront';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import type { LoyaltySource } from '../flow/LoyaltySource';
import type { LoyaltyStepParams } from '../flow/LoyaltyStepParams';
import { loyaltyScreenNames } from '../flow/loyaltyScreenNames';
import { useLoyaltyStep } from '../flow/useLoyaltyStep';
import { LoyaltyPage } from '../LoyaltyPage';
import { LoyaltyError } from './LoyaltyError';

export function LoyaltyErrorNewScreen({ navigation, route }: ScreenProps<LoyaltyStepParams>) {
  const { error, isCreatingAccount } = route.params;
  const own = useModel(LoyaltySelector.loyalty);
  const toLink = useWhileInFront(useModel(LoyaltySelector.loyaltyToLink));
  const [atOpening] = useState(toLink);
  // The refusal is explained until a newer answer has come.
  const reason = toLink === atOpening ? error : undefined;
  const { flow, title, abandon } = useLoyaltyStep({
    step: 'found',
    screenName: loyaltyScreenNames.error(toLink, reason),
    isVerified: (toLink ?? own)?.verifiedUser,
    isCreatingAccount,
  });

  // A refused call has begun no link, so there is none to give up.
  const showClose = !error;
  function leave(source: LoyaltySource): void {
    if (showClose) return void abandon(source);
    navigation.navigate(RouteNames.loyaltyNew);
    flow.press(source);
  }

  return (
    <LoyaltyPage title={title} hasCross={showClose} onBack={() => leave('close')} isChanging={flow.isBusy}>
      {/* Unlinking empties the record just before the screen leaves. */}
      <LoyaltyError loyalty={toLink ?? atOpening} error={reason} flow={flow} onTryAnother={leave} />
    </LoyaltyPage>
  );
}
