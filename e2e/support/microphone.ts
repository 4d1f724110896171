import type { Page } from '@playwright/test';

interface Scripted extends EventTarget {
  lang: string;
  isListening: boolean;
}
type WithRecogniser = { __recogniser?: Scripted };

/** Gives the page a speech recogniser that hears what the journey says. Call it before the page opens. */
export async function scriptMicrophone(page: Page) {
  await page.addInitScript(`window.webkitSpeechRecognition = class extends EventTarget {
    start() { this.isListening = true; window.__recogniser = this; }
    stop() { this.isListening = false; }
    abort() { this.isListening = false; }
  }`);
  const tell = (type: string, text = '', isFinal = false) =>
    page.evaluate(
      (told) => {
        const results = [
          Object.assign([{ transcript: told.text, confidence: 1 }], { isFinal: told.isFinal }),
        ];
        const event = Object.assign(new Event(told.type), { resultIndex: 0, results });
        (window as WithRecogniser).__recogniser?.dispatchEvent(event);
      },
      { type, text, isFinal },
    );
  return {
    /** The locale in which it listens; nothing while it is closed. */
    locale: () =>
      page.evaluate(() => {
        const recogniser = (window as WithRecogniser).__recogniser;
        return recogniser?.isListening ? recogniser.lang : undefined;
      }),
    hearSoFar: (text: string) => tell('result', text),
    hear: (text: string) => tell('result', text, true),
    fallSilent: () => tell('speechend'),
  };
}
