import { isSecret } from '#/http/redact';
import { recordIn } from '#/utils/recordIn';

const hidden = '•••';

/**
 * Wider than what logs leave out: the viewer shows whole bodies, and had better hide too much.
 * "old" and "new" are the fields that change a password; a gateway's merchant fields carry the encoded access token.
 */
const secretWords =
  /token|secret|passw|signature|cvv|api.?key|access.?code|card.?n(o$|umber)|notif.?device|merchant.?(extra|param)|^otp|^old$|^new$/i;
/** Of bank, gift and loyalty cards. Product codes and times are shorter. */
const cardNumber = /\d{15,}|\b\d{4,5}(?: \d{4,6}){2,4}\b/g;
const parameter = /(^|[?&#])([\w.%[\]-]+)=([^&#\s"]*)/g;
const form = /^[\w.%[\]-]+=[^=\s]\S*$/;
/** A shorter secret would also match what is none. */
const shortestEcho = 6;

function decoded(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}

/**
 * Hides the secrets of one request and its answer. It keeps what it has hidden, since a refusal may repeat it in a
 * sentence ("Invalid access token: …").
 */
export class SecretMask {
  private readonly seen: string[] = [];

  /** An address, a form or any other line. */
  text(text: string): string {
    const masked = text.replace(parameter, (whole, mark: string, name: string, value: string) => {
      const plain = decoded(value);
      // Only among parameters is "key" a secret: in records it names a filter.
      const shown = name === 'key' ? this.hide(plain) : this.field(name, plain);
      return shown === plain ? whole : `${mark}${name}=${shown}`;
    });
    return this.seen
      .reduce((rest, secret) => rest.replaceAll(secret, hidden), masked)
      .replace(cardNumber, hidden);
  }

  headers(headers?: HeadersInit): string {
    const lines: string[] = [];
    new Headers(headers).forEach((value, name) => {
      lines.push(`${name}: ${this.field(name, value)}`);
    });
    return lines.join('\n');
  }

  /** JSON or a form. In anything else no name tells what is secret, so it is not shown. */
  body(body: unknown): string {
    if (!body) return '';
    if (typeof body !== 'string') return '(not text)';
    const record = recordIn(body);
    if (record) return JSON.stringify(this.value(record), null, 2);
    return form.test(body) ? this.text(body) : `(${body.length} characters, not shown)`;
  }

  private field(name: string, value: unknown): unknown {
    const isPlain = typeof value === 'boolean' || value === null || value === '';
    return !isPlain && (isSecret(name) || secretWords.test(name)) ? this.hide(value) : this.value(value);
  }

  private value(value: unknown): unknown {
    if (typeof value === 'string') {
      const record = recordIn(value);
      return record ? JSON.stringify(this.value(record)) : this.text(value);
    }
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return value.map((item) => this.value(item));
    return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, this.field(name, inner)]));
  }

  private hide(value: unknown): string {
    const secret = typeof value === 'string' ? value.replace(/^Bearer /i, '') : '';
    if (secret.length >= shortestEcho) this.seen.push(secret);
    return hidden;
  }
}
