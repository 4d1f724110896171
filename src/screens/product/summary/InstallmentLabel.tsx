import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GlobalMessageKeys } from '#/config/GlobalMessageKeys';
import { displayAmount } from '#/i18n/displayAmount';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import type { InstalmentLine } from './instalmentLineOf';

const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props {
  line: InstalmentLine;
  currency: string;
  onPress: () => void;
}

/** What the product costs a month, with a bank or paid later. */
export function InstallmentLabel({ line: { isPayLater, amount, count }, currency, onPress }: Props) {
  const [before, after] = isPayLater
    ? [t('common:splitInInstallments', { installment: count || '' }), t('common:perMonth')]
    : [GlobalMessageKeys.EMI_MSG_1, GlobalMessageKeys.EMI_MSG_2].map(ConfigHelper.getGlobalMessage);
  const price =
    amount &&
    (isPayLater
      ? t('common:tabbyEMI', { currency, value: displayAmount(currency, amount) })
      : displayPrice(currency, amount));
  return (
    <View style={styles.row}>
      {isPayLater && (
        <Image source={Images.tabby} resizeMode="cover" style={styles.logo} {...testProps('icoPayMode_en')} />
      )}
      <Text
        type="smaller"
        isMuted
        // A screen reader tells the sentence as one.
        accessibilityLabel={[before, price, after].join(' ')}
        {...testProps('txtInstallmentText1')}
      >
        {before?.trim()}
      </Text>
      <Text type="smaller" textType="bold" aria-hidden {...testProps('txtPrice')}>
        {price}
      </Text>
      <Text type="smaller" isMuted aria-hidden {...testProps('txtInstallmentText2')}>
        {after?.trim()}
      </Text>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('common:details')}
        hitSlop={14}
        onPress={onPress}
        {...testProps('btnInstallmentContainer')}
      >
        <Icon name="tooltip-delivery" size={16} color={theme.colors.gray} {...testProps('icoInstallment')} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  logo: { width: 37, height: 16 },
});
