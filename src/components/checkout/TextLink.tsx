import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';
import { Button, type ButtonProps } from '../atoms/Button';

/** A small link in the brand's colour, whose words end where the line's other content does. */
export const TextLink = (props: ButtonProps) => (
  <Button type="link" size="small" containerStyle={styles.box} titleStyle={styles.title} {...props} />
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 0 },
  title: { color: theme.colors.primaryColor },
});
