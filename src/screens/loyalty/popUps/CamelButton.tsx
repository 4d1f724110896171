import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '#/components/atoms/Button';
import { theme } from '#/theme/theme';

const { camel, white } = theme.colors;

/** In the programme's own colour, whatever the brand. */
export const CamelButton = ({ type = 'filled', ...button }: ButtonProps) => (
  <Button
    type={type}
    textType="bold"
    numberOfLines={2}
    containerStyle={[styles.button, type === 'filled' && styles.filled]}
    titleStyle={{ color: type === 'filled' ? white : camel }}
    {...button}
  />
);

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderColor: camel, backgroundColor: white },
  filled: { backgroundColor: camel },
});
