import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { loyaltyLook } from '../loyaltyLook';
import { Picture } from '../Picture';

interface Props {
  detailText: string;
  iconSource: ImageSourcePropType;
  iconWidth: number;
  iconHeight: number;
}

export const BenefitDetailRow = ({ detailText, iconSource, iconWidth, iconHeight }: Props) => (
  <View style={[loyaltyLook.row, styles.place]}>
    <View style={styles.icon}>
      <Picture source={iconSource} width={iconWidth} height={iconHeight} />
    </View>
    <Text textType="bold" style={loyaltyLook.fill} {...AutomationUtils.testProps('lblDetailText')}>
      {detailText}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  place: { width: theme.viewport.isTight ? '100%' : '50%', paddingEnd: 6 },
  // The texts line up, however wide their pictures are.
  icon: { minWidth: 35, alignItems: 'center' },
});
