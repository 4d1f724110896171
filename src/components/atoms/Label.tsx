import { StyleSheet, Text } from 'react-native';
import { type TextAtomProps, textSize, useTextAtom } from './useTextAtom';

const sizes = StyleSheet.create({
  small: textSize(10, 14),
  regular: textSize(12, 18),
  increasedRegular: textSize(14, 20),
});

/** Small captions and tags. */
export function Label(props: TextAtomProps<keyof typeof sizes>) {
  return <Text {...useTextAtom(sizes, props)} />;
}
