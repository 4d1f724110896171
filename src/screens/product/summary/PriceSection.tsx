import { StyleSheet, View } from 'react-native';
import { PriceTagWithBasePrice } from '#/components/product/PriceTagWithBasePrice';
import type { SectionProps } from '../useProductPage';
import { SavedAmountLabel } from './SavedAmountLabel';

/** What the product costs, what it cost before, and what that saves. */
export function PriceSection({ page: { product } }: SectionProps) {
  const { price, basePrice } = product.priceWithBasePrice;
  return (
    <View style={styles.row}>
      <PriceTagWithBasePrice price={price} wasPrice={basePrice} priceTextSize="large" />
      <SavedAmountLabel data={product} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, marginTop: 4 },
});
