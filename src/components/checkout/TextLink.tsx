import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';
import { BrandLink } from '../atoms/BrandLink';
import type { ButtonProps } from '../atoms/Button';

/** A small link in the brand's colour, whose words end where the line's other content does. */
export const TextLink = (props: ButtonProps) => (
  <BrandLink
    size="small"
    maxFontSizeMultiplier={theme.viewport.barLetterScale}
    containerStyle={styles.box}
    {...props}
  />
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 0 },
});
