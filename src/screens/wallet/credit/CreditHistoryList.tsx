import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import type { IndividualTransaction } from '#/models/IndividualTransaction';
import type { WalletTransaction } from '#/models/WalletTransaction';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { HelpCentreLine } from './HelpCentreLine';
import { statementTexts } from './statementTexts';

const { testProps } = AutomationUtils;
const { colors, layout } = theme;

interface Props {
  walletTransactionHistory: readonly WalletTransaction[];
  currency: string;
  /** Scrolls with the statement, which may reach back twenty years. */
  header: ReactElement;
}

/** The statement, month by month. */
export function CreditHistoryList({ walletTransactionHistory: months, currency, header }: Props) {
  return (
    <SectionList
      testID="slCreditHistoryList"
      sections={months.map((month) => ({ key: month.transactionMonthYear, data: month.walletTransactions }))}
      keyExtractor={({ order }, index) => order + index}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={header}
      renderSectionHeader={({ section }) => (
        <View style={styles.month} testID="viwTransactionMonthContainer">
          <Text type="small" textType="bold" accessibilityRole="header" {...testProps('txtTransactionMonth')}>
            {statementTexts.month(section.key)}
          </Text>
        </View>
      )}
      renderItem={({ item, index }) => <Movement movement={item} index={index} currency={currency} />}
      ListFooterComponent={months.length > 0 ? <HelpCentreLine /> : null}
      ListFooterComponentStyle={styles.foot}
    />
  );
}

function Movement({
  movement,
  index,
  currency,
}: {
  movement: IndividualTransaction;
  index: number;
  currency: string;
}) {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  const { isDebit, order: orderId } = movement;
  return (
    <View style={styles.row} testID="viwCreditItemContainer">
      <View style={styles.words}>
        <Text type="small" isMuted {...testProps(`txtOrderDate_${index}`)}>
          {statementTexts.day(movement.transactionDate)}
        </Text>
        {!!orderId && (
          <View style={styles.order}>
            <Text {...testProps(`txtOrderText_${index}`)}>{t('Order')}</Text>
            <AccountButton
              type="link"
              title={movement.formattedOrderNumber}
              testIdTitle={`txtOrderNumber_${index}`}
              onPress={() => navigation.open(RouteNames.orderDetails, { orderId })}
            />
          </View>
        )}
        <Text {...testProps(`txtCreditType_${index}`)}>{t(isDebit ? 'creditSpent' : 'refundCredit')}</Text>
      </View>
      <Text
        type="regular"
        textType="bold"
        style={isDebit ? styles.spent : styles.received}
        {...testProps(`txtCreditAmount_${index}`)}
      >
        {statementTexts.amount(movement, currency)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingHorizontal: layout.screenPadding, paddingVertical: 10, backgroundColor: colors.snow },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: layout.screenPadding,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGray,
  },
  words: { flex: 1 },
  order: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  spent: { color: colors.watermelonTwo },
  received: { color: colors.boringGreen },
  foot: { padding: layout.screenPadding },
});
