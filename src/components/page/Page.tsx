import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StatusBarView } from '../atoms/StatusBarView';
import { useIsInFront } from '../hooks/useIsInFront';
import { HardwareBackHandler } from '../organisms/HardwareBackHandler';
import { SpinnerOverlay } from '../organisms/SpinnerOverlay';

interface Props {
  header?: ReactNode;
  /** White unless said otherwise. */
  color?: string;
  /** The body ends above the keyboard. */
  avoidsKeyboard?: boolean;
  /** Lies over the header too. */
  cover?: ReactNode;
  /** Something is being read, under a spinner that leaves the header within reach. */
  isLoading?: boolean;
  /** A change is on its way to the backend: the shopper waits for its end under a spinner, and cannot leave. */
  isChanging?: boolean;
  children?: ReactNode;
}

/** The frame of a screen: the strip under the status bar, a header, and a body that takes the rest. */
export const Page = ({
  header,
  color = theme.colors.white,
  avoidsKeyboard,
  cover,
  isLoading,
  isChanging,
  children,
}: Props) => {
  const body = (
    <>
      {children}
      <SpinnerOverlay visible={isLoading && !isChanging} />
    </>
  );
  return (
    <View style={[styles.fill, { backgroundColor: color }]}>
      <StatusBarView />
      {header}
      {avoidsKeyboard ? (
        // It measures from its parent's top, so it cannot lie deeper. Android shrinks the window by itself.
        <KeyboardAvoidingView style={styles.fill} behavior={PlatformUtils.isIOS() ? 'padding' : undefined}>
          {body}
        </KeyboardAvoidingView>
      ) : (
        <View style={styles.fill}>{body}</View>
      )}
      {cover}
      {isChanging && <Hold />}
    </View>
  );
};

/** Lets no iPhone's swipe close the screen, nor the stacks that hold it. */
function useNoSwipe(): void {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    function startFrom(gestureResponseDistance?: number): void {
      for (let level = navigation; level; level = level.getParent())
        level.setOptions({ gestureResponseDistance });
    }
    // Unlike `gestureEnabled`, this has no value of the screen's own to give back.
    startFrom(0);
    return () => startFrom(undefined);
  }, [navigation]);
}

/** Covers the arrow too, and takes Android's button while no other screen is in front. */
function Hold() {
  const isInFront = useIsInFront();
  useNoSwipe();
  return (
    <>
      {isInFront && <HardwareBackHandler onBack={FunctionUtils.noop} />}
      <SpinnerOverlay visible />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
