import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';
import { Button, type ButtonProps } from './Button';

/** A button that is only words, in the brand's colour. */
export const BrandLink = ({ titleStyle, ...button }: Omit<ButtonProps, 'type'>) => (
  <Button {...button} type="link" titleStyle={[styles.title, titleStyle]} />
);

const styles = StyleSheet.create({ title: { color: theme.colors.primaryColor } });
