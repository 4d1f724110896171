import { useEffect, useMemo, useRef } from 'react';
import { Keyboard, type ScrollView, type ScrollViewProps, TextInput } from 'react-native';
import { formScrollers } from './formScrollers';

/** Under a field: its message, or a password's strength. */
const roomBelow = 56;

/** Properties for a form's scroller. Phones show no more than the line being typed; this shows its message too. */
export function useFieldInSight() {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  const keyboardTop = useRef<number>(undefined);

  const scroller = useMemo(() => {
    const onFocus = () => {
      const top = keyboardTop.current;
      if (top === undefined) return;
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
        const covered = y + height + roomBelow - top;
        if (covered > 0) ref.current?.scrollTo({ y: offset.current + covered });
      });
    };
    const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
      offset.current = nativeEvent.contentOffset.y;
    };
    return { ref, onFocus, onScroll, scrollEventThrottle: 50 };
  }, []);

  useEffect(() => formScrollers.add({ ref, offset }), []);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
        keyboardTop.current = endCoordinates.screenY;
        scroller.onFocus();
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        keyboardTop.current = undefined;
      }),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [scroller]);

  return scroller;
}
