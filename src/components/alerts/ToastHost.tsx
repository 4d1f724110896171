import { useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type FlashMessage, FlashMessages } from '#/alerts/FlashMessages';
import { waitingRoom } from '#/api/waitingRoom';
import { useStatusBarStrip } from '#/components/atoms/useStatusBarStrip';
import { announce } from '#/platform/device/announce';
import { getStatusBarHeight } from '#/platform/device/getStatusBarHeight';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { ToastMessageView } from './ToastMessageView';

const fadeTime = 180;
const standardHeader = 44;

/** For messages that do not say where they stand. */
const flashMessage = { marginTop: PlatformUtils.isIOS() ? standardHeader + 40 : 50 };

const isQueueOpen = () => !!waitingRoom.page();

/** Shows one message at a time, over every screen. Behind the queue's page its time does not begin. */
export function ToastHost() {
  const message = useSyncExternalStore(FlashMessages.subscribe, FlashMessages.current, FlashMessages.current);
  const isCovered = useSyncExternalStore(waitingRoom.subscribe, isQueueOpen, isQueueOpen);
  const [leaving, setLeaving] = useState<FlashMessage>();
  const presence = useRef(new Animated.Value(0)).current;
  // Messages reckon with the usual height of the status bar; this phone's may differ.
  const top = useStatusBarStrip() - getStatusBarHeight();
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  // Android speaks what appears in a live region; an iPhone has none.
  useEffect(() => {
    if (message && PlatformUtils.isIOS()) announce(message.message, message.description);
  }, [message]);

  useEffect(() => {
    if (message) setLeaving(message);
    const fade = Animated.timing(presence, {
      toValue: message ? 1 : 0,
      duration: fadeTime,
      useNativeDriver: false,
    });
    fade.start(({ finished }) => {
      if (finished && !message) setLeaving(undefined);
    });
    const end =
      message?.autoHide && !isCovered ? setTimeout(FlashMessages.hide, message.duration) : undefined;
    return () => {
      clearTimeout(end);
      fade.stop();
    };
  }, [message, presence, isCovered]);

  const drawn = message ?? leaving;
  if (!drawn) return null;
  return (
    <Animated.View
      style={[
        styles.layer,
        drawn.position === 'bottom' ? { bottom, top: undefined } : { top },
        { opacity: presence, pointerEvents: message ? 'box-none' : 'none' },
      ]}
    >
      <ToastMessageView message={drawn} style={drawn.style ?? flashMessage} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', start: 0, end: 0 },
});
