import { memo } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { choiceProps } from '#/platform/views/choiceProps';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { TabBarIcon } from './TabBarIcon';
import { tabNavigationOptions } from './tabNavigationOptions';

interface Props {
  readonly id: string;
  readonly tab: string;
  readonly isOpen: boolean;
  readonly onPress: (id: string) => void;
}

export const TabButton = memo(function TabButton({ id, tab, isOpen, onPress }: Props) {
  const { label, accessibilityLabel, testID, icon } = tabNavigationOptions(tab);
  const color = isOpen ? 'black' : 'gray';
  const { width } = useWindowDimensions();
  return (
    <Pressable
      {...choiceProps('tab', isOpen)}
      aria-label={accessibilityLabel}
      testID={testID}
      // iPhones show the name in large while a finger rests on it, and the bar keeps its size.
      accessibilityShowsLargeContentViewer
      accessibilityLargeContentTitle={label}
      android_ripple={ripple}
      onPress={() => onPress(id)}
      // Tablets have room for the name beside the picture.
      style={[styles.button, width >= 768 && styles.wide]}
    >
      <View style={styles.icon}>
        <TabBarIcon {...icon(isOpen)} color={color} />
      </View>
      <Text
        numberOfLines={1}
        allowFontScaling={!PlatformUtils.isIOS()}
        maxFontSizeMultiplier={1.1}
        // Small phones have narrow tabs.
        style={[styles.label, { color, fontSize: width < 360 ? 10 : 11 }]}
      >
        {label}
      </Text>
    </Pressable>
  );
});

const ripple = { borderless: true };

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', paddingVertical: 5 },
  wide: { flexDirection: 'row', justifyContent: 'center', gap: 5 },
  icon: { width: 31, height: 28, alignItems: 'center', justifyContent: 'center' },
  /** Arabic letters reach low. */
  label: { ...theme.font.fontStyle.regular, lineHeight: 18, textAlign: 'center' },
});
