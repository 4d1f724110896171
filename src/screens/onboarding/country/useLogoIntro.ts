import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { theme } from '#/theme/theme';

const { width, height } = theme.viewport;

const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** Both logos stand large in the middle, move to the top, and the content comes in from the side. */
export function useLogoIntro() {
  const [bar, english, arabic, content] = useRef([0, 1, 2, 3].map(() => new Animated.Value(0))).current;

  useEffect(() => {
    const run = (value: Animated.Value, duration: number, easing?: typeof Easing.linear) =>
      Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver: false });
    const intro = Animated.sequence([
      Animated.delay(300),
      Animated.parallel([run(bar, 400), run(english, 400, Easing.linear), run(arabic, 200, Easing.linear)]),
      run(content, 200),
    ]);
    intro.start();
    return () => intro.stop();
  }, [bar, english, arabic, content]);

  return {
    bar: { transform: [{ translateY: between(bar, height / 2.3, 0) }] },
    english: { width: between(english, 250, 124), height: between(english, 80, 32) },
    arabic: {
      width: between(arabic, 240, 0),
      height: between(arabic, 80, 0),
      opacity: between(arabic, 1, 0),
    },
    content: { transform: [{ translateX: between(content, width, 0) }] },
  };
}
