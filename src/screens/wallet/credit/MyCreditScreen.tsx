import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Divider } from '#/components/atoms/Divider';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import type { DropdownValue } from '#/components/atoms/dropdown/DropdownProps';
import { Text } from '#/components/atoms/Text';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { TitledPage } from '#/components/page/TitledPage';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { screenNames } from '#/events/screenNames';
import { useModel } from '#/features/modelSelector';
import { OrderSelector } from '#/features/order/OrderSelector';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { displayPrice } from '#/i18n/displayPrice';
import { useCurrency } from '#/i18n/useCurrency';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { CreditHistoryList } from './CreditHistoryList';
import { EmptyCredit } from './EmptyCredit';
import { NoCredit } from './NoCredit';

const { testProps } = AutomationUtils;
const { colors, layout } = theme;

/** In months. The wallet comes with the statement of the first. */
const periods = [
  ['1', 'last30days'],
  ['3', 'last90days'],
  ['6', 'last6Months'],
  ['12', 'last12Months'],
  ['240', 'allTransactions'],
] as const;
const [[firstPeriod]] = periods;

export function MyCreditScreen() {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const [period, setPeriod] = useState<string>(firstPeriod);
  const walletError = useSelector(UserSelector.getWalletError);
  const statementError = useSelector(UserSelector.getTransactionError);
  const loads = [
    useSelector(UserSelector.getWalletLoading),
    useSelector(UserSelector.getTransactionHistoryLoading),
  ];
  const isMissing = walletError === 'user.wallet.not.exists';

  // An order may be paid with it while the statement is covered.
  const isOrdering = useSelector(OrderSelector.placeOrderLoading);
  const isDue = useRef(true);
  useEffect(() => {
    if (isOrdering) isDue.current = true;
  }, [isOrdering]);
  useOnFocus(() => {
    dispatch(AnalyticsActions.trackScreenName({ cs: screenNames.myCredit }));
    if (isDue.current) load();
  });
  useEffect(() => {
    dispatch(AnalyticsActions.trackScreenName({ ga: screenNames.myCredit }));
  }, [dispatch]);

  function load(): void {
    isDue.current = isOrdering;
    setPeriod(firstPeriod);
    dispatch(UserActions.fetchWallet());
  }
  function choose(months: DropdownValue): void {
    if (typeof months !== 'string') return;
    dispatch(UserActions.fetchWalletTransactions(Number.parseInt(months, 10)));
    setPeriod(months);
  }

  return (
    <TitledPage title={t('myCredit')} isLoading={loads.includes(true)}>
      <ContentStateView
        error={statementError || (isMissing ? '' : walletError)}
        onErrorPress={load}
        empty={isMissing}
        renderEmpty={<EmptyCredit />}
        renderComponent={<Statement period={period} onChoose={choose} />}
      />
    </TitledPage>
  );
}

function Statement({ period, onChoose }: { period: string; onChoose(months: DropdownValue): void }) {
  const { t } = useTranslation('myAccount');
  const currency = useCurrency();
  const wallet = useModel(UserSelector.getWallet);
  const months = useModel(UserSelector.getTransactionHistory)?.walletTransactions;
  const options = periods.map(([value, key]) => ({ value, label: t(key) }));
  const currentDuration = options.find(({ value }) => value === period)?.label ?? '';
  const header = (
    <View style={styles.header}>
      {wallet && (
        <View style={[styles.row, styles.balance]} testID="viwCreditBalanceContainer">
          <Text type="regular" style={styles.label} {...testProps('txtCreditBalanceText')}>
            {t('creditBalance')}
          </Text>
          <Text type="large" textType="bold" style={styles.amount} {...testProps('ttlCreditBalance')}>
            {displayPrice(currency, wallet.creditBalance)}
          </Text>
        </View>
      )}
      <View style={styles.row} testID="viwStatementContainer">
        <Text type="regular" textType="bold" style={styles.label} {...testProps('txtStatementText')}>
          {t('yourStatement')}
        </Text>
        <View style={styles.label} testID="dpnMyCredit">
          <Dropdown label={t('yourStatement')} data={options} value={period} onDonePress={onChoose} />
        </View>
      </View>
      {months?.length === 0 && (
        <>
          <NoCredit
            title={t('noCreditTimePeriod', { currentDuration })}
            size={100}
            color={colors.mediumGray}
          />
          <Divider />
        </>
      )}
    </View>
  );
  return <CreditHistoryList walletTransactionHistory={months ?? []} currency={currency} header={header} />;
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: layout.screenPadding },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  balance: {
    paddingVertical: 24,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGray,
  },
  label: { flex: 1 },
  amount: { fontSize: 26, lineHeight: 36 },
});
