import { Animated } from 'react-native';
import { ViewConstants } from '#/theme/ViewConstants';

const restoredHeight = 230;

// Heights cannot be animated off the script thread.
const undoAnimation = (value: Animated.Value, duration: number, toValue: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: false });

const to = (value: Animated.Value, toValue: number) =>
  undoAnimation(value, ViewConstants.undoAnimationDuration, toValue);

/** A line of the basket folds away while its undo banner fades in, and back. */
export const undoAnimations = {
  undoAnimation,
  showUndoAnimation(
    height: Animated.Value,
    undoOpacity: Animated.Value,
    entryOpacity: Animated.Value,
    onDone?: () => void,
  ): void {
    Animated.parallel([to(height, 0), to(undoOpacity, 1), to(entryOpacity, 0)], {
      stopTogether: false,
    }).start(onDone);
  },
  hideUndoAnimation: (height: Animated.Value, onDone?: () => void): void =>
    to(height, restoredHeight).start(onDone),
};
