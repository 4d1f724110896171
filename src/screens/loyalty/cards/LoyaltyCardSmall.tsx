import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { leftToRight } from '#/i18n/leftToRight';
import type { Loyalty } from '#/models/Loyalty';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { loyaltyLook } from '../loyaltyLook';
import { Picture } from '../Picture';

interface Props {
  loyalty: Loyalty;
  /** The programme. */
  type: string;
  isNameBold?: boolean;
}

export const LoyaltyCardSmall = ({ loyalty, type, isNameBold }: Props) => (
  <View style={[loyaltyLook.row, styles.row]}>
    <Picture
      source={type === 'velora' ? Images.veloraIcon : Images.torvaneRewardsIcon}
      width={36}
      height={36}
    />
    <View style={loyaltyLook.fill}>
      <Text
        type="regular"
        textType={isNameBold ? 'bold' : 'medium'}
        {...AutomationUtils.testProps('txtName')}
      >
        {loyalty.displayName}
      </Text>
      <Title {...AutomationUtils.testProps('ttlCardNumber')}>
        {leftToRight(loyalty.cardNumberFormatted)}
      </Title>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    paddingVertical: PlatformUtils.isIOS() ? 16 : 24,
    borderBottomWidth: 1,
    borderColor: theme.colors.lightGray,
  },
});
