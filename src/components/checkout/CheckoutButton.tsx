import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';
import { FormButton } from '../forms/FormButton';

interface Props {
  title: string;
  /** In the brand's colour; "buy now" goes on in black. */
  isFromBasket?: boolean;
  onPress: () => void;
}

/** The button that leads on to the next step of checkout. */
export const CheckoutButton = ({ isFromBasket, ...button }: Props) => (
  <FormButton
    {...button}
    ignoresSecondTap
    viewClassName={isFromBasket ? 'checkout:ctaButton' : undefined}
    containerStyle={!isFromBasket && styles.black}
  />
);

const styles = StyleSheet.create({ black: { backgroundColor: theme.colors.black } });
