import { ConfigHelper } from '#/config/ConfigHelper';

const secret = String.raw`\b(?:\w*(?:password|token|secret|otp|cardNumber|accountNumber)|authorization|pin|cvv)`;
const asParameter = new RegExp(String.raw`(${secret}=)[^&"\s]*?(?=\\*"|[&\s]|$)`, 'gi');
/** JSON may lie within JSON: a text ends at the quote that is escaped as often as the one that began it. */
const asField = new RegExp(
  String.raw`(${secret}(\\*)"\s*:\s*)(?:\2"(?:\2\\(?:\2\\|\2"|[^"\\])|[^"\\])*\2"|\d+)`,
  'gi',
);

const withoutCredentials = (text: string): string =>
  text.replace(asField, '$1$2"XXXXX$2"').replace(asParameter, '$1XXXXX');

const maskStrings = (text: string): string =>
  ConfigHelper.isMaskingEnabled('shouldEnableMasking')
    ? Object.entries(ConfigHelper.getMaskKeys()).reduce(
        (masked, [pattern, replacement]) => masked.replace(new RegExp(pattern, 'g'), replacement),
        text,
      )
    : text;

/** As JSON text, never with credentials, and without what the configuration masks besides. */
export const safeText = (value: unknown): string =>
  maskStrings(withoutCredentials(JSON.stringify(value) ?? ''));
