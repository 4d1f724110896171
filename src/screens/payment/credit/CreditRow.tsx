import { Image, StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/atoms/Checkbox';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';

interface Props {
  amount: string;
  isSelected: boolean;
  onToggle(): void;
}

export const CreditRow = ({ amount, isSelected, onToggle }: Props) => (
  <>
    <ChoiceArea
      kind="checkbox"
      isChosen={isSelected}
      onPress={() => onToggle()}
      style={styles.target}
      {...AutomationUtils.testProps('toMyCredit')}
    >
      <Checkbox
        selected={isSelected}
        labelView={
          <View style={styles.label}>
            <Image source={Images.myCredit} resizeMode="contain" style={styles.picture} />
            <Text style={styles.fill}>{I18nService.t('checkOut:checkoutCredit')}</Text>
            <Text textType="bold">{amount}</Text>
          </View>
        }
      />
    </ChoiceArea>
    <Divider />
  </>
);

const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center' },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, marginStart: 12 },
  picture: { width: 28, height: 28 },
  fill: { flex: 1 },
});
