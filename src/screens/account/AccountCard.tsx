import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WithBoxShadow } from '#/components/molecules/WithBoxShadow';
import { theme } from '#/theme/theme';

interface Props {
  children: ReactNode;
  /** A row of buttons under a rule. */
  actions?: ReactNode;
}

/** A white box on a soft shadow. */
export const AccountCard = ({ children, actions }: Props) => (
  <WithBoxShadow innerViewStyle={styles.card}>
    <View style={styles.content}>{children}</View>
    {!!actions && <View style={styles.actions}>{actions}</View>}
  </WithBoxShadow>
);

const { white, lightGray } = theme.colors;

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: lightGray, borderRadius: 4, backgroundColor: white },
  content: { gap: 4, padding: 16 },
  actions: { flexDirection: 'row', borderTopWidth: 1, borderColor: lightGray },
});
