import { ScrollView, StyleSheet } from 'react-native';
import { USPTile } from '#/components/molecules/USPTile';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { RuledHeading } from '../RuledHeading';
import { HelpCentreLine } from './HelpCentreLine';
import { NoCredit } from './NoCredit';

const reasons = [
  ['instant-refunds', 35, 'instantRefund'],
  ['spend-credits', 33, 'spendCredit'],
] as const;

/** For a customer who has no wallet yet. */
export function EmptyCredit() {
  const { t } = useTranslation('myAccount');
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <NoCredit title={t('noCredit')} size={94} color={theme.colors.lightGray} />
      <RuledHeading title={t('whyUseCredit')} testId="txtWhyUseCredit" />
      {reasons.map(([icon, size, key], index) => (
        <USPTile
          key={key}
          index={index}
          icon={icon}
          iconSize={size}
          title={t(key)}
          description={t(`${key}Sub`)}
        />
      ))}
      <HelpCentreLine />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: 8, padding: theme.layout.screenPadding } });
