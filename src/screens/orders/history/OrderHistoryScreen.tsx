import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { useModel } from '#/features/modelSelector';
import { OrderActions } from '#/features/order/OrderActions';
import { OrderSelector } from '#/features/order/OrderSelector';
import { DateUtil } from '#/i18n/DateUtil';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { orderEvents } from '../orderEvents';
import { OrderHistoryList } from './OrderHistoryList';

export function OrderHistoryScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const [periods] = useState(DateUtil.orderHistoryFilter);
  const [filterValue, setFilterValue] = useState(periods[0].value);
  const orders = useModel(OrderSelector.orderHistoryDataList)?.orderHistoryDataList ?? [];
  const loading = useSelector(OrderSelector.orderHistoryLoading);
  const errorMessage = useSelector(OrderSelector.orderHistoryErrorMessage);

  /** What is there stays on show while it is brought up to date, and when that fails. */
  const [isUpdating, setUpdating] = useState(false);
  const load = useStableCallback((orderRefineCode: string, isUpdate?: boolean) => {
    setFilterValue(orderRefineCode);
    setUpdating(!!isUpdate);
    dispatch(OrderActions.getOrderHistory({ currentPage: 1, orderRefineCode, pageSize: 500 }));
  });
  useEffect(() => {
    for (const event of orderEvents.historyOpened()) dispatch(event);
  }, [dispatch]);
  // Orders are placed, cancelled and confirmed while the list is covered.
  const wasAsked = useRef(false);
  useOnFocus(() => {
    const isThere = isUpdating || (!loading && !errorMessage);
    load(filterValue, wasAsked.current && isThere);
    wasAsked.current = true;
  });
  const open = useStableCallback((orderId: string) => navigation.open(RouteNames.orderDetails, { orderId }));

  const period = (
    <View style={[styles.period, loading && styles.asleep]}>
      <Dropdown
        label={t('myOrders')}
        data={periods}
        value={filterValue}
        disable={loading}
        iconColor={theme.colors.primaryColor}
        iconSize={16}
        androidContainerStyle={theme.form.dropdownContainer}
        androidDropdownStyle={theme.form.androidDropdown}
        iosDropdownStyle={theme.form.iosDropdown as ViewStyle}
        onDonePress={(value) => load(String(value))}
      />
    </View>
  );
  return (
    <Page header={<BackToolbar title={t('myOrders')} />} color={theme.colors.snow}>
      {period}
      <ContentStateView
        error={isUpdating ? '' : errorMessage}
        onErrorPress={() => load(filterValue)}
        empty={orders.length === 0}
        emptyText={loading ? '' : t('noOrderHistory')}
        renderComponent={<OrderHistoryList key={filterValue} data={orders} onPress={open} />}
      />
      <SpinnerOverlay visible={loading && !isUpdating} />
    </Page>
  );
}

const styles = StyleSheet.create({
  period: { marginHorizontal: theme.layout.screenPadding, marginTop: 16, marginBottom: 8 },
  asleep: { pointerEvents: 'none' },
});
