import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import type { EmiPartnerBank } from '#/models/EmiPartnerBank';
import { theme } from '#/theme/theme';

const { t } = I18nService;

/** The plans of the bank that the shopper picks. */
export function EmiPlanTable({ banks }: { banks: readonly EmiPartnerBank[] }) {
  const [chosenCode, setChosenCode] = useState('');
  const plans =
    banks.find(({ issuerCode }) => chosenCode !== '' && issuerCode === chosenCode)?.emiPlans ?? [];
  return (
    <>
      <Text type="small">{t('discovery:installmentDescription')}</Text>
      <Text type="small" textType="bold">
        {t('discovery:chooseCreditCard')}
      </Text>
      <Dropdown
        data={banks.map((bank) => bank.toDropdownOption)}
        value={chosenCode}
        placeholder={t('discovery:bankName')}
        onDonePress={(code) => setChosenCode(String(code))}
      />
      {plans.length > 0 && (
        <View>
          <View style={styles.row}>
            <Text type="small" textType="bold">
              {t('discovery:duration')}
            </Text>
            <Text type="small" textType="bold">
              {t('discovery:interest')}
            </Text>
          </View>
          {plans.map(({ tenureId, tenure, rate }, place) => (
            <View key={`${tenureId} ${tenure}`} style={[styles.row, place % 2 === 1 && styles.shaded]}>
              <Text type="small">{t('discovery:months', { months: tenure })}</Text>
              <Text type="small">{`${rate}${t('common:percentageNoun')} ${t('discovery:perAnnum')}`}</Text>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 12 },
  shaded: { backgroundColor: theme.colors.whiteSmoke },
});
