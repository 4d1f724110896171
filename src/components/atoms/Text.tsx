import { Text as PlatformText, StyleSheet } from 'react-native';
import { useTheme } from '#/theme/useTheme';
import { type TextAtomProps, textSize, useTextAtom } from './useTextAtom';

const sizes = StyleSheet.create({
  smaller: textSize(12, 20),
  small: textSize(14, 20),
  regular: textSize(16, 24),
  large: textSize(18, 26),
});

export type TextSize = keyof typeof sizes;

interface Props extends TextAtomProps<TextSize> {
  /** A colour class "<group>:<key>" of the brand, laid over every other colour. */
  viewClassName?: string;
}

/** Body text. */
export function Text({ viewClassName, ...props }: Props) {
  const { style, ...rest } = useTextAtom(sizes, props);
  const { componentColor } = useTheme().color.getAllColor;
  return <PlatformText {...rest} style={viewClassName ? [style, componentColor(viewClassName)] : style} />;
}
