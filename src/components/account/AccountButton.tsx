import { StyleSheet } from 'react-native';
import { lineLimit } from '#/theme/lineLimit';
import { Button, type ButtonProps } from '../atoms/Button';

const looks = {
  filled: { textType: 'bold', viewClassName: 'checkout:ctaButton' },
  ghost: { textType: 'bold', viewClassName: 'checkout:ctaGhost', textClassName: 'checkout:ctaText' },
  link: { size: 'small', textClassName: 'checkout:ctaText' },
} as const satisfies Record<string, ButtonProps>;

/** A button in the brand's colour: filled, outlined, or a link that stands in a line of text. */
export function AccountButton({ type = 'filled', ...button }: ButtonProps & { type?: keyof typeof looks }) {
  return (
    <Button
      type={type}
      numberOfLines={lineLimit(2)}
      containerStyle={styles[type]}
      {...looks[type]}
      {...button}
    />
  );
}

const styles = StyleSheet.create({ filled: {}, ghost: { borderWidth: 1 }, link: { paddingHorizontal: 0 } });
