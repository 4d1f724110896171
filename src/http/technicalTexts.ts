const technicalTexts = new Set<unknown>();

/** Marks a message for developers. It stays as it is in comparisons and logs; whatever draws it shows other words. */
export function technical(message: string): string {
  technicalTexts.add(message);
  return message;
}

export const isTechnical = (message: unknown): boolean => technicalTexts.has(message);

// `\w` holds the underscore, too: with two ways to read each one, a long text would be tried for minutes.
const code = /^(?=.+[._].)\w+(\.\w+)*$/;

export const isCode = (message: string): boolean => code.test(message);

/** A message for which no text is configured. One that is but a code says nothing to a shopper. */
export const untranslated = (message: string): string => (isCode(message) ? technical(message) : message);
