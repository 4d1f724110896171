import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoveredProps } from './CoveredProps';

export function Covered({ isCovered, style, children }: CoveredProps) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    if (ref.current) (ref.current as unknown as HTMLElement).inert = isCovered;
  }, [isCovered]);
  return (
    <View ref={ref} style={style}>
      {children}
    </View>
  );
}
