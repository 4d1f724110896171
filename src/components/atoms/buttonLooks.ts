import { StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';

const { black, white } = theme.colors;

interface ButtonLook {
  readonly container: ViewStyle;
  /** Of title and glyph. */
  readonly color: string;
}

const outlined = (borderRadius: number): ButtonLook => ({
  container: {
    backgroundColor: 'transparent',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: black,
    borderRadius,
  },
  color: black,
});

const looks: Readonly<Record<string, ButtonLook | undefined>> = {
  filled: { container: { backgroundColor: black, borderRadius: 2 }, color: white },
  ghost: outlined(2),
  rounded: outlined(25),
};
const plain: ButtonLook = { container: { backgroundColor: 'transparent', borderRadius: 2 }, color: black };

export const buttonLook = (type: string): ButtonLook => looks[type] ?? plain;

export const disabledLook: ButtonLook = {
  container: { backgroundColor: 'rgba(0, 0, 0, 0.05)' },
  color: '#cccccc',
};
