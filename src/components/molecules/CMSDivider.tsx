import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';
import { Divider } from '../atoms/Divider';

/** The rule above a page's content slot; the first slot has none. */
export const CMSDivider = ({ index }: { index: number }) =>
  index === 0 ? null : <Divider containerStyles={styles.rule} />;

const styles = StyleSheet.create({
  rule: { marginHorizontal: theme.layout.screenPadding, marginTop: theme.layout.homeLayoutVerticalMargin },
});
