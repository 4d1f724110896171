import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StatusBarView } from '../atoms/StatusBarView';

interface Props {
  header?: ReactNode;
  /** White unless said otherwise. */
  color?: string;
  /** The body ends above the keyboard. */
  avoidsKeyboard?: boolean;
  /** Lies over the header too. A spinner among the children leaves the header within reach. */
  cover?: ReactNode;
  children?: ReactNode;
}

/** The frame of a screen: the strip under the status bar, a header, and a body that takes the rest. */
export const Page = ({ header, color = theme.colors.white, avoidsKeyboard, cover, children }: Props) => (
  <View style={[styles.fill, { backgroundColor: color }]}>
    <StatusBarView />
    {header}
    {avoidsKeyboard ? (
      // It measures from its parent's top, so it cannot lie deeper. Android shrinks the window by itself.
      <KeyboardAvoidingView style={styles.fill} behavior={PlatformUtils.isIOS() ? 'padding' : undefined}>
        {children}
      </KeyboardAvoidingView>
    ) : (
      <View style={styles.fill}>{children}</View>
    )}
    {cover}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
