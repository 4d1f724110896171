import { recordIn } from '#/utils/recordIn';
import { HybrisErrorTypes } from './HybrisConstants';

const secretNames = new Set(
  [
    'token', // in the link that sets a new password
    'access_token',
    'refresh_token',
    'identity_token',
    'authorization_code',
    'authorization',
    'client_secret',
    'app_key', // of the pickup partner
    'facebook_token',
    'apple_token',
    'password',
    'otp',
    'cvv',
    'cvv_number',
    'pin',
    'card_number',
    'mobile_number', // of whoever asks for a code
    'authentication_data',
    'billing_address_data',
    'payment_data',
    'cookie',
    'set_cookie',
  ].map(plainName),
);

/** `accessToken`, `access_token` and `Access-Token` are one name. */
function plainName(name: string): string {
  return name.toLowerCase().replace(/[-_]/g, '');
}

export const isSecret = (name: string) => secretNames.has(plainName(name));

const withoutSecretParameters = (text: string): string =>
  text.replace(/([?&])([\w-]+)=[^&#\s"]*/g, (parameter, mark: string, name: string) =>
    isSecret(name) ? `${mark}${name}=` : parameter,
  );

/**
 * Paths of the commerce backend name the customer by mail address, and a guest's basket by the key that opens it. The
 * names of its endpoints look alike.
 */
const withoutOwners = (text: string): string =>
  text
    .replace(/(?<!hybris)(\/users\/|\/carts\/)([^/?#\s"\\]+)/g, (path, kind: string, id: string) =>
      id === 'anonymous' ? path : `${kind}{id}`,
    )
    .replace(/[^\s/?&=:,"'\\<>]+(@|%40)[\w-]+\.[\w.-]+/g, '{email}');

/** A failure holds its answer once more as JSON text. */
function cleanText(text: string): string {
  const record = recordIn(text);
  return record ? JSON.stringify(clean(record)) : withoutOwners(withoutSecretParameters(text));
}

function clean(value: unknown): unknown {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(clean);
  const isRequest = 'method' in value && 'url' in value;
  // The backend names a basket that it does not find by the same key.
  const isBasketError = 'type' in value && value.type === HybrisErrorTypes.CartError;
  const kept = Object.entries(value).filter(
    ([name]) => !isSecret(name) && !(isRequest && name === 'data') && !(isBasketError && name === 'subject'),
  );
  const copy = Object.fromEntries(kept.map(([name, inner]) => [name, clean(inner)]));
  return value instanceof Error ? { message: cleanText(value.message), ...copy } : copy;
}

/**
 * A copy fit for logs and events: without tokens, passwords, the bodies of requests and whom they were about, however
 * deep they lie. Every record of a request, an answer or a failure passes here before it is written anywhere.
 */
export const redact = <T>(value: T): T => clean(value) as T;
