import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import { TabButton } from './TabButton';

interface Props extends BottomTabBarProps {
  readonly isVisible: boolean;
}

const height = 56;

function useKeyboardUp(): boolean {
  const [isUp, setUp] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setUp(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setUp(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isUp;
}

/** Drawn anew at every step from screen to screen, its buttons only when they open or close. */
export function TabBar({ state, navigation, insets, isVisible }: Props) {
  const isKeyboardUp = useKeyboardUp();

  const press = useCallback(
    (key: string) => {
      const { routes, index, key: target } = navigation.getState();
      const { defaultPrevented } = navigation.emit({
        type: 'tabPress',
        target: key,
        canPreventDefault: true,
      });
      const tab = routes.find((route) => route.key === key);
      if (tab && tab !== routes[index] && !defaultPrevented)
        navigation.dispatch({ ...CommonActions.navigate(tab.name, tab.params), target });
    },
    [navigation],
  );

  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        { height: height + insets.bottom, paddingBottom: insets.bottom },
        (isKeyboardUp || !isVisible) && styles.hidden,
      ]}
    >
      {state.routes.map(({ key, name }, index) => (
        <TabButton key={key} id={key} tab={name} isOpen={index === state.index} onPress={press} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgb(216, 216, 216)',
    backgroundColor: theme.colors.white,
    elevation: 8,
  },
  hidden: { display: 'none' },
});
