import { View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { useModel } from '#/features/modelSelector';
import { UserSelector } from '#/features/user/UserSelector';
import { comma } from '#/i18n/comma';
import { leftToRight } from '#/i18n/leftToRight';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { Copy } from '../Copy';
import { LoyaltyCard } from '../cards/LoyaltyCard';
import { CreateAccountButton } from '../flow/CreateAccountButton';
import type { LoyaltyFlow } from '../flow/useLoyaltyFlow';
import { loyaltyLook } from '../loyaltyLook';

interface Props {
  loyalty: Loyalty;
  flow: LoyaltyFlow;
  /** Greets the customer in place of the title. */
  showInLanding?: boolean;
  showCreateAccount?: boolean;
}

/** An account that was found and is free to be claimed. */
export function LoyaltyClaim({ loyalty, flow, showInLanding, showCreateAccount }: Props) {
  const { t } = useTranslation('myAccount');
  // Who signs in with Apple may keep their name: the profile's is empty then.
  const name = useModel(UserSelector.getUserProfile)?.firstName || loyalty.displayName;
  const greeting = `${t('hi')} ${name}`.trim() + comma();
  return (
    <>
      {showInLanding ? (
        <View style={loyaltyLook.lines}>
          <Copy look="title" testId="txtSalutationName">
            {greeting}
          </Copy>
          <Copy testId="txtAccountFound">{t('veloraAccountFound')}</Copy>
          <Copy look="strong" testId="txtAccountFound">
            {leftToRight(loyalty.mobileNumber)}
          </Copy>
        </View>
      ) : (
        <View style={loyaltyLook.lines}>
          <Copy look="title" isCentered testId="txtClaimTitle">
            {t('veloraClaimTitle')}
          </Copy>
          <Copy isCentered testId="txtClaimSubTitle">
            {t('veloraClaimSubTitle')}
          </Copy>
        </View>
      )}
      <LoyaltyCard loyalty={loyalty} />
      <AccountButton
        title={t('claimVeloraAccount')}
        onPress={flow.claimAccount}
        testIdButton="btnClaimVeloraAccountNew"
        testIdTitle="txtClaimVeloraAccountNew"
      />
      {showCreateAccount && <CreateAccountButton isSecond onPress={flow.createAccount} />}
    </>
  );
}
