import { StyleSheet } from 'react-native';
import type { ButtonProps } from '#/components/atoms/Button';
import { Button } from '#/components/atoms/Button';
import { theme } from '#/theme/theme';

/** The wide button under a set or a bundle. */
export const BuyButton = ({
  title,
  disabled,
  onPress,
}: Pick<ButtonProps, 'title' | 'disabled' | 'onPress'>) => (
  <Button
    title={title}
    textType="bold"
    disabled={disabled}
    viewClassName={disabled ? undefined : 'discovery:ctaButton'}
    containerStyle={[styles.button, !disabled && styles.enabled]}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { minHeight: 48 },
  enabled: { backgroundColor: theme.colors.primaryColor },
});
