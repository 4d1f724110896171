import { useRef, useState } from 'react';
import type { WebViewNavigation } from 'react-native-webview';

type Step = Pick<WebViewNavigation, 'url' | 'navigationType'>;

/**
 * An iPhone's web views keep a site's sign-in for good; only a private one forgets it. A page that wants one begins anew
 * there, at the address that has led to the sign-in: from that alone the site knows the way back.
 */
export function usePrivateStart(goTo: (url: string) => void) {
  const [privateStart, setPrivateStart] = useState<string>();
  const lastStep = useRef<Step>(undefined);
  /** The address of the last form, where it tells nothing of what was sent. */
  const silentForm = useRef<string>(undefined);
  /** Where the private page has to go from its start, unless that leads there by itself. */
  const awaitedSignIn = useRef<string>(undefined);

  return {
    /** The address at which the page is private; undefined while it is not. */
    privateStart,
    follow(step: Step): void {
      const before = lastStep.current;
      lastStep.current = step;
      // The address to which a form's answer leads is told as a form, too.
      if (step.navigationType !== 'formsubmit' || before?.navigationType === 'formsubmit') return;
      const isSilent = !step.url.includes('?') || step.url === before?.url;
      silentForm.current = isSilent ? step.url : undefined;
    },
    /** Leaves a site's sign-in to a private page; false on that page itself. */
    startPrivately(signIn: string): boolean {
      awaitedSignIn.current = privateStart ? undefined : signIn;
      if (privateStart) return false;
      const from = lastStep.current?.url ?? signIn;
      // Without the data that was sent to it, such an address leads elsewhere.
      setPrivateStart(from === silentForm.current ? signIn : from);
      return true;
    },
    /** To be called when a page has come. */
    goOnToSignIn(): void {
      if (!privateStart || !awaitedSignIn.current) return;
      goTo(awaitedSignIn.current);
      awaitedSignIn.current = undefined;
    },
  };
}
