type Form = 'one' | 'two' | 'few' | 'many' | 'other';

function formOf(count: number, language: string): Form {
  if (count === 1) return 'one';
  if (language !== 'ar') return 'other';
  if (count === 2) return 'two';
  const rest = count % 100;
  if (rest >= 3 && rest <= 10) return 'few';
  return rest > 10 ? 'many' : 'other';
}

/** The words for a count. The library's own plurals need Intl.PluralRules, which the phones' engine has not. */
export function countedForm(value: unknown, language = 'en', forms: Partial<Record<Form, string>> = {}) {
  const text = String(value);
  // "1,250" is a count as well, and of "2-4" the last number tells.
  const count = Number(/[\d,]+(?=\D*$)/.exec(text)?.[0].replace(/,/g, ''));
  // An Arabic line would turn "2-4" around.
  const written = language === 'ar' && text.includes('-') ? `\u2068${text}\u2069` : text;
  return (forms[formOf(count, language)] ?? forms.other ?? '#').replace('#', written);
}
