import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

interface Props {
  readonly children: ReactNode;
}

/** Android lets an app that draws up to the edges draw behind the keyboard, too. */
export function KeyboardRoom({ children }: Props) {
  const [height, setHeight] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) =>
      setKeyboardTop(event.endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(Number.POSITIVE_INFINITY));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return (
    <View
      style={[styles.fill, { paddingBottom: Math.max(height - keyboardTop, 0) }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
