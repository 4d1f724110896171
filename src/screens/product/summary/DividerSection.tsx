import { StyleSheet } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import type { SectionProps } from '../useProductPage';

/** Between what the product is and what there is to choose. */
export const DividerSection = ({ page }: SectionProps) => (
  <Divider containerStyles={[styles.rule, page.product.purchasable && styles.aboveChoices]} />
);

const styles = StyleSheet.create({ rule: { marginTop: 16 }, aboveChoices: { marginBottom: 16 } });
