import type { ComponentType } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { selfMoved } from './selfMoved';

/**
 * Before React Native 0.88 an iPhone tells of a row that moves by itself as if a finger scrolled it, and the page around
 * it would end a press elsewhere. Stopping the question prevents that; React Native's types do not name it.
 */
const keepPress = {
  onScrollShouldSetResponderCapture(event: GestureResponderEvent) {
    if (selfMoved.has(event.target)) event.stopPropagation();
    return false;
  },
};

export const GestureRoot: ComponentType<ViewProps> = (props) => (
  <GestureHandlerRootView {...props} {...keepPress} />
);
