import { type ReactNode, useLayoutEffect, useRef } from 'react';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { onHardwareBack } from '#/platform/device/backButton';

interface Props {
  onBack?: () => void;
  /** The screen's own: the button is listened to while that screen is in front. Without it, always. */
  navigation?: Pick<AppNavigation, 'isFocused' | 'onFocus' | 'onBlur'>;
  children?: ReactNode;
}

/** Sends Android's back button, and the browser's, to `onBack`, which itself goes back if it wants to. */
export function HardwareBackHandler({ onBack, navigation, children }: Props) {
  const latest = useRef(onBack);
  useLayoutEffect(() => {
    latest.current = onBack;
  });

  // The newest handler is asked first. A layout effect of the root's wrapper still comes before the navigator's
  // own handler, so the root is asked last.
  useLayoutEffect(() => {
    let stop: (() => void) | undefined;
    const listen = () => {
      stop?.();
      stop = onHardwareBack(() => {
        // A screen can be drawn when another already covers it, and hears late that one does.
        if (navigation && !navigation.isFocused()) return false;
        latest.current?.();
        return latest.current !== undefined;
      });
    };
    listen();
    const endings = [navigation?.onFocus(listen), navigation?.onBlur(() => stop?.())];
    return () => {
      for (const end of endings) end?.();
      stop?.();
    };
  }, [navigation]);

  return children;
}
