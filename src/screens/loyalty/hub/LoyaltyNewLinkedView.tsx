import { View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { AddToWalletButton } from '#/components/wallet/AddToWalletButton';
import { ConfigHelper } from '#/config/ConfigHelper';
import { programmeText } from '#/features/loyalty/programmeText';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Copy } from '../Copy';
import { LoyaltyCard } from '../cards/LoyaltyCard';
import { loyaltyLook } from '../loyaltyLook';

interface Props {
  loyalty: Loyalty;
  /** Empty unless the account has just been linked or created. */
  successCode: string;
  onAddToWalletPress(): void;
}

export function LoyaltyNewLinkedView({ loyalty, successCode, onAddToWalletPress }: Props) {
  const { t } = useTranslation('myAccount');
  return (
    <>
      {!!successCode && (
        <View style={loyaltyLook.lines}>
          <Copy look="title" isCentered testId="txtCongrats">
            {t('Congrats')}
          </Copy>
          <Copy isCentered testId="txtAccountFound">
            {programmeText.of(
              ConfigHelper.getLoyaltyApiSuccessMessagesByCode(successCode),
              t('veloraAccountLinked'),
            )}
          </Copy>
        </View>
      )}
      <LoyaltyCard loyalty={loyalty} isBarcodeVisible />
      {PlatformUtils.isIOS() && <AddToWalletButton onPress={onAddToWalletPress} />}
      {!successCode && (
        <>
          <Divider />
          <Copy look="note" isCentered testId="txtBottomText">
            {t('veloraLinkedAccountBottomMessage')}
          </Copy>
        </>
      )}
    </>
  );
}
