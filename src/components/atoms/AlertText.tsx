import type { ComponentProps } from 'react';
import { useSpoken } from '../hooks/useSpoken';
import { Text } from './Text';

/** What went wrong, in words that are also said. What can be pressed within them is not. */
export function AlertText(props: ComponentProps<typeof Text>) {
  const words = [props.children].flat().filter((part) => typeof part === 'string');
  useSpoken(words.join('').trim());
  return <Text accessibilityRole="alert" {...props} />;
}
