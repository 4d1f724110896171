import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import type { OrderHistoryItem } from '#/features/order/models/OrderHistory';
import { useCurrency } from '#/i18n/useCurrency';
import { OrderHistoryListItem } from './OrderHistoryListItem';

interface Props {
  data: readonly OrderHistoryItem[];
  onPress(orderCode: string): void;
}

export function OrderHistoryList({ data, onPress }: Props) {
  const currency = useCurrency();
  return (
    <FlashList
      data={data}
      extraData={currency}
      keyExtractor={({ code }) => code}
      renderItem={({ item }) => <OrderHistoryListItem order={item} currency={currency} onPress={onPress} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 16 } });
