import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ConceptHeader } from '#/components/checkout/ConceptHeader';
import { theme } from '#/theme/theme';

interface Props {
  /** The logo's address; without one the name is shown. */
  source: string;
  title: string;
  code: string;
}

/** The brand above its lines. */
export const BasketGroupHeader = memo(function BasketGroupHeader({ source, title, code }: Props) {
  return <ConceptHeader code={code} name={title} imageUrl={source} style={styles.header} />;
});

const styles = StyleSheet.create({
  header: { marginTop: 24, marginHorizontal: theme.layout.screenPadding },
});
