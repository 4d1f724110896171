import { View } from 'react-native';
import type { Loyalty } from '#/models/Loyalty';
import { LinkProgress } from '../flow/LinkProgress';
import type { LoyaltyFlow } from '../flow/useLoyaltyFlow';
import { loyaltyLook } from '../loyaltyLook';
import { LoyaltyClaim } from './LoyaltyClaim';

export const LoyaltyNewClaimView = ({ loyalty, flow }: { loyalty: Loyalty; flow: LoyaltyFlow }) => (
  <>
    <LinkProgress />
    <View style={loyaltyLook.box}>
      <LoyaltyClaim loyalty={loyalty} flow={flow} showCreateAccount={loyalty.loyaltyLinkingMode !== 'CARD'} />
    </View>
  </>
);
