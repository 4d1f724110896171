import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ConfigHelper } from '#/config/ConfigHelper';
import { type Listening, listenForSpeech } from '#/platform/device/listenForSpeech';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** An iPhone does not tell when the speaker has ended: so long a silence counts as the end. */
const closingSilence = 2500;

/** Listens while `isOpen`, and gives what has been understood so far. The final text may come after the closing. */
export function useListening(isOpen: boolean, onText: (text: string) => void, onDone: () => void): string {
  const [heard, setHeard] = useState('');
  const last = useRef<Listening>(undefined);
  const handOver = useStableCallback(onText);
  const finish = useStableCallback(onDone);

  useEffect(() => {
    if (!isOpen) return;
    let isClosed = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const awaitSilence = () => {
      clearTimeout(timer);
      if (PlatformUtils.isIOS() && !isClosed) timer = setTimeout(() => finish(), closingSilence);
    };

    setHeard('');
    const listening = listenForSpeech(ConfigHelper.isEnglishLanguage() ? 'en-US' : 'ar-SA', {
      onStarted: awaitSilence,
      onPartialText(text) {
        awaitSilence();
        setHeard(text);
      },
      onFinalText(text) {
        awaitSilence();
        handOver(text);
      },
      onSpeechEnd() {
        if (PlatformUtils.isAndroid()) finish();
      },
      onFailure: (error) => logger.error('Speech recognition failed', error),
    });
    last.current = listening;
    return () => {
      isClosed = true;
      clearTimeout(timer);
      listening.stop();
    };
  }, [isOpen, handOver, finish]);
  useEffect(() => () => last.current?.cancel(), []);

  return heard;
}
