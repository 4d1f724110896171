import { ExpoSpeechRecognitionModule as recogniser } from 'expo-speech-recognition';

interface Listener {
  /** Called once the microphone is open or has failed: the phone's question for the permission is over. */
  onStarted(): void;
  onPartialText(text: string): void;
  onFinalText(text: string): void;
  /** Called when nobody is heard any more: after an error, or a start that fails, no other end is told. */
  onSpeechEnd(): void;
  onFailure(error: unknown): void;
}

export interface Listening {
  /** Closes the microphone. What was said until then still arrives as a final text. */
  stop(): void;
  /** Closes the microphone, and nothing more arrives. */
  cancel(): void;
}

/** The phone has one recogniser: it belongs to whoever asked last. */
let owner: Listening | undefined;

/** Listens for one phrase with the recogniser of the phone, or of the browser. */
export function listenForSpeech(locale: string, listener: Listener): Listening {
  owner?.cancel();
  let stage: 'asking' | 'listening' | 'closed' = 'asking';

  const subscriptions = [
    recogniser.addListener('result', ({ results, isFinal }) => {
      const text = results[0]?.transcript;
      if (owner !== listening || !text) return;
      if (isFinal) listener.onFinalText(text);
      else listener.onPartialText(text);
    }),
    recogniser.addListener('speechend', () => {
      if (stage === 'listening') listener.onSpeechEnd();
    }),
    recogniser.addListener('error', ({ error, message }) => {
      if (stage !== 'listening') return;
      const isSilence = error === 'aborted' || error === 'no-speech' || error === 'speech-timeout';
      if (!isSilence) listener.onFailure(new Error(`${error}: ${message}`));
      listener.onSpeechEnd();
    }),
  ];

  function close(how: 'stop' | 'abort') {
    const wasListening = stage === 'listening';
    stage = 'closed';
    if (wasListening) recogniser[how]();
  }
  const listening: Listening = {
    stop: () => close('stop'),
    cancel() {
      if (owner !== listening) return;
      owner = undefined;
      for (const subscription of subscriptions) subscription.remove();
      close('abort');
    },
  };
  owner = listening;

  recogniser
    .requestPermissionsAsync()
    .then(({ granted }) => {
      if (stage === 'closed') return;
      if (!granted) throw new Error('The microphone is not allowed');
      recogniser.start({ lang: locale, interimResults: true });
      stage = 'listening';
    })
    .catch((error: unknown) => {
      listener.onFailure(error);
      if (stage !== 'closed') listener.onSpeechEnd();
    })
    .then(() => stage !== 'closed' && listener.onStarted());
  return listening;
}
