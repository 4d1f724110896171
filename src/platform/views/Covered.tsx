import { View } from 'react-native';
import type { CoveredProps } from './CoveredProps';

const stop = (event: { stopPropagation(): void }): void => event.stopPropagation();

/** Lies under a spinner, which stops fingers only: while covered, keys and screen readers do not get through either. */
export const Covered = ({ isCovered, style, children }: CoveredProps) => (
  // Android sends a click for keys alone.
  <View
    collapsable={false}
    aria-hidden={isCovered}
    style={style}
    {...(isCovered && { onClickCapture: stop })}
  >
    {children}
  </View>
);
