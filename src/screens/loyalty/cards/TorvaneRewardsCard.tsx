import { StyleSheet, View } from 'react-native';
import { Title } from '#/components/atoms/Title';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Copy } from '../Copy';
import { loyaltyLook } from '../loyaltyLook';
import { LoyaltyCardSmall } from './LoyaltyCardSmall';

export function TorvaneRewardsCard({ loyalty }: { loyalty: Loyalty }) {
  const { t } = useTranslation('myAccount');
  return (
    <View>
      <LoyaltyCardSmall loyalty={loyalty} type="torvaneRewards" isNameBold />
      <View style={[loyaltyLook.row, styles.points]}>
        <Copy style={loyaltyLook.fill} testId="txtAvailable">
          {t('availableTorvaneRewards')}
        </Copy>
        <Title textType="bold" {...AutomationUtils.testProps('txtPoints')}>
          {loyalty.pointsAvailable}
        </Title>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  points: { paddingVertical: 16, borderBottomWidth: 1, borderColor: theme.colors.lightGray },
});
