import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { theme } from '#/theme/theme';
import { TabButton } from './TabButton';

interface Props {
  readonly tabs: readonly { readonly key: string; readonly name: string }[];
  /** The key of the tab in front. */
  readonly open: string;
  readonly onPress: (key: string) => void;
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
export function TabBar({ tabs, open, onPress, isVisible }: Props) {
  const isKeyboardUp = useKeyboardUp();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        { height: height + bottom, paddingBottom: bottom },
        (isKeyboardUp || !isVisible) && styles.hidden,
      ]}
    >
      {tabs.map(({ key, name }) => (
        <TabButton key={key} id={key} tab={name} isOpen={key === open} onPress={onPress} />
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
