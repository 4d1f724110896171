import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { Touchable } from '#/components/atoms/Touchable';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { AppleWallet } from '#/platform/vendors/AppleWallet';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { confirmationLook as look } from './confirmationLook';

/** Offers the order's pass to the iPhone's wallet, until it lies there. */
export function WalletPassButton({ url }: { url: string }) {
  const [isApplePassAdded, setAdded] = useState(false);
  const onAddWallet = useSingleRun(() =>
    AppleWallet.showAddPassControllerFromURL(url).then(setAdded, () =>
      AlertHelper.error({ title: I18nService.t('checkOut:passInvalid') }),
    ),
  );
  if (isApplePassAdded) return null;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel="Apple Wallet"
      disabled={onAddWallet.isBusy}
      onPress={() => onAddWallet.run()}
      style={look.section}
      {...AutomationUtils.testProps('btnAddToWallet')}
    >
      <Image
        source={ConfigHelper.isEnglishLanguage() ? Images.appleWalletButton : Images.appleWalletButtonAR}
        resizeMode="contain"
        style={styles.artwork}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ artwork: { width: '100%', height: 44 } });
