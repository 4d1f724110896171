import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { localisedPrice } from '#/i18n/localisedPrice';
import { useTranslation } from '#/i18n/useTranslation';
import { textEnd } from '#/platform/look/mirror';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { RuledHeading } from '../RuledHeading';
import type { History } from './historyOf';

const { testProps } = AutomationUtils;

export function ReferralHistory({ history, onShowMore }: { history: History; onShowMore(): void }) {
  const { t } = useTranslation('myAccount');
  const statusText = ({ status, orderDate }: History['rows'][number]) =>
    status &&
    {
      credited: `${t('statusCredited')} ${orderDate}`,
      pending: t('statusPending'),
      cancelled: t('statusCancel'),
    }[status];
  return (
    <View>
      <RuledHeading title={t('yourReferralHistory')} testId="txtReferralHistoryTitle" />
      <View style={[styles.line, styles.ruled]}>
        <Text textType="bold" {...testProps('txtDateClaimed')}>
          {t('dateClaimed')}
        </Text>
        <Text textType="bold" {...testProps('txtCreditStatus')}>
          {t('myCreditStatus')}
        </Text>
      </View>
      <View testID="RefineHistoryList">
        {history.rows.map((row, place) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the entries have no identity, and keep their places
            key={place}
            accessible
            style={[styles.line, styles.ruled, row.status !== 'credited' && styles.dimmed]}
            testID="ReferralHistory"
          >
            <Text maxFontSizeMultiplier={1.3} style={styles.title}>
              {row.title}
            </Text>
            <View style={styles.credit}>
              <Text textType="bold">{localisedPrice(row.amount)}</Text>
              <Text type="small" maxFontSizeMultiplier={1.3} style={textEnd}>
                {statusText(row)}
              </Text>
            </View>
          </View>
        ))}
      </View>
      <View style={styles.line}>
        <View>
          {history.hasMore && (
            <AccountButton type="link" title={t('showMore')} onPress={onShowMore} testIdTitle="txtShowMore" />
          )}
        </View>
        {!!history.total && (
          <Text style={styles.title} {...testProps('txtTotalEarned')}>
            {`${t('totalEarned')} `}
            <Text textType="bold">{localisedPrice(history.total)}</Text>
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
  },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.lightGray },
  dimmed: { opacity: 0.5 },
  title: { flexShrink: 1 },
  credit: { flexShrink: 1, alignItems: 'flex-end', gap: 2 },
});
