import { StyleSheet, Text } from 'react-native';
import { type TextAtomProps, textSize, useTextAtom } from './useTextAtom';

const sizes = StyleSheet.create({
  small: textSize(22, 32),
  regular: textSize(32, 40),
});

/** Headings. */
export function Title(props: TextAtomProps<keyof typeof sizes>) {
  return <Text {...useTextAtom(sizes, props)} />;
}
