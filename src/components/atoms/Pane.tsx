import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  isShown: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Built when it is first shown and only hidden afterwards, so that its form keeps what was typed. */
export function Pane({ isShown, style, children }: Props) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  return wasShown ? <View style={[style, !isShown && styles.hidden]}>{children}</View> : null;
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
