import { StyleSheet } from 'react-native';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { Button, type ButtonProps } from '../atoms/Button';

const { primaryColor } = theme.colors;
// Not the brand's own colour: Karvel's lime can hardly be read on white.
const titleStyle = { color: primaryColor };

const looks = {
  filled: { textType: 'bold', viewClassName: 'checkout:ctaButton' },
  ghost: { textType: 'bold', titleStyle },
  link: { size: 'small', titleStyle },
} as const satisfies Record<string, ButtonProps>;

/** A button filled with the brand's colour, an outlined one, or a link that stands in a line of text. */
export function AccountButton({
  type = 'filled',
  containerStyle,
  ...button
}: ButtonProps & { type?: keyof typeof looks }) {
  return (
    <Button
      type={type}
      numberOfLines={lineLimit(2)}
      containerStyle={[styles[type], containerStyle]}
      {...looks[type]}
      {...button}
    />
  );
}

const styles = StyleSheet.create({
  filled: {},
  ghost: { borderWidth: 1, borderColor: primaryColor },
  link: { paddingHorizontal: 0 },
});
