import { useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { AddToWalletButton } from '#/components/wallet/AddToWalletButton';
import { I18nService } from '#/i18n/I18nService';
import { AppleWallet } from '#/platform/vendors/AppleWallet';
import { confirmationLook as look } from './confirmationLook';

/** Offers the order's pass to the iPhone's wallet, until it lies there. */
export function WalletPassButton({ url }: { url: string }) {
  const [isApplePassAdded, setAdded] = useState(false);
  const onAddWallet = useSingleRun(() =>
    AppleWallet.showAddPassControllerFromURL(url).then(
      (isAdded) => setAdded(!!isAdded),
      () => AlertHelper.error({ title: I18nService.t('checkOut:passInvalid') }),
    ),
  );
  if (isApplePassAdded) return null;
  return <AddToWalletButton disabled={onAddWallet.isBusy} onPress={onAddWallet.run} style={look.section} />;
}
