import { Image, StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { RewardUtils } from '#/features/loyalty/RewardUtils';
import { confirmationLook as look } from './confirmationLook';

interface Props {
  isGuestUser: boolean;
  isLinked: boolean;
  loyaltyPoints: number;
  isGcc: boolean;
  loyaltyAccount(): void;
}

/** The points that the order has earned a member, or would earn one. */
export function LoyaltyPointsEarnedView({
  isGuestUser,
  isLinked,
  loyaltyPoints,
  isGcc,
  loyaltyAccount,
}: Props) {
  if (isGuestUser || loyaltyPoints <= 0) return null;
  const member = RewardUtils.getLinkedMessage(isGcc, loyaltyPoints);
  const other = RewardUtils.getEarnedMessage(isGcc, loyaltyPoints);
  return (
    <View style={[look.section, look.ruled]}>
      <Image source={RewardUtils.getLogoUrl(isGcc)} resizeMode="contain" style={styles.logo} />
      {isLinked ? (
        <Text style={look.centered}>
          {member.earnedFlag1}
          <Text textType="bold" style={look.link} accessibilityRole="link" onPress={loyaltyAccount}>
            {member.accountLink}
          </Text>
          {member.earnedFlag2}
        </Text>
      ) : (
        <>
          <Text style={look.centered}>{other.rewardMessageRegular}</Text>
          <AccountButton
            type="ghost"
            title={other.earnedToLink}
            onPress={loyaltyAccount}
            testIdButton="btnLinkLoyalty"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ logo: { width: 32, height: 32, alignSelf: 'center' } });
