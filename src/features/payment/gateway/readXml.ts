import { Parser } from 'htmlparser2';

export type XmlValue = string | XmlRecord | readonly XmlValue[];
export interface XmlRecord {
  readonly [name: string]: XmlValue | undefined;
}

interface Open {
  readonly children: Map<string, XmlValue[]>;
  text: string;
}

const recordOf = ({ children }: Open): XmlRecord =>
  Object.fromEntries([...children].map(([name, values]) => [name, values.length > 1 ? values : values[0]]));

/**
 * The inside of the first element of this name, wherever a web view has wrapped it; else the markup itself. An
 * element that repeats becomes a list. Values stay texts: "04" is no number.
 */
export function readXml(markup: string, root: string): XmlRecord {
  const open: Open[] = [{ children: new Map(), text: '' }];
  let found: XmlRecord | undefined;
  new Parser(
    {
      onopentag: () => open.unshift({ children: new Map(), text: '' }),
      ontext(text) {
        open[0].text += text;
      },
      onclosetag(name) {
        const [closed] = open.splice(0, 1);
        if (name === root) found ??= recordOf(closed);
        const value = closed.children.size > 0 ? recordOf(closed) : closed.text.trim();
        const { children } = open[0];
        children.set(name, [...(children.get(name) ?? []), value]);
      },
    },
    { xmlMode: true },
  ).end(markup);
  return found ?? recordOf(open[0]);
}

/** What lies at the end of a path of single elements. */
export const xmlAt = (value: XmlValue | undefined, ...path: readonly string[]): XmlValue | undefined =>
  path.reduce((at, name) => (typeof at === 'object' ? (at as XmlRecord)[name] : undefined), value);

export function xmlText(value: XmlValue | undefined, ...path: readonly string[]): string {
  const text = xmlAt(value, ...path);
  return typeof text === 'string' ? text : '';
}
