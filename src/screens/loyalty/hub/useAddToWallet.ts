import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { AppleWallet } from '#/platform/vendors/AppleWallet';

const tell = (key: PlainTextKey) => AlertHelper.error({ title: I18nService.t(key) });

export function useAddToWallet() {
  const url = useModel(LoyaltySelector.loyaltyPass)?.loyaltyApplePassUrl;
  return useSingleRun(async () => {
    if (!url) return tell('myAccount:veloraPassRetrievalIssue');
    try {
      const isAdded = await AppleWallet.showAddPassControllerFromURL(url);
      if (isAdded === false) tell('myAccount:veloraPassAlreadyInWallet');
    } catch {
      tell('checkOut:passInvalid');
    }
  });
}
