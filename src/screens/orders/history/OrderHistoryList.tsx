import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import type { OrderHistoryItem } from '#/features/order/models/OrderHistory';
import { useLocale } from '#/i18n/useLocale';
import { OrderHistoryListItem } from './OrderHistoryListItem';

interface Props {
  data: readonly OrderHistoryItem[];
  onPress(orderCode: string): void;
}

export function OrderHistoryList({ data, onPress }: Props) {
  const currency = useLocale()?.getCurrencySymbol() ?? '';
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
