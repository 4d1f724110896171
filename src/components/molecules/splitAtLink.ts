import { LinkLocation } from './LinkLocation';

interface Piece {
  readonly name: 'Active' | 'Start' | 'Begin' | 'End';
  readonly text: string;
}

function linkLocation(whole: string, link: string): LinkLocation | undefined {
  if (!whole.includes(link)) return undefined;
  if (whole.startsWith(link)) return LinkLocation.Start;
  return whole.endsWith(link) ? LinkLocation.End : LinkLocation.Middle;
}

/** The text in pieces around its link; nothing when there is none, or when it stands in the middle twice. */
export function splitAtLink(whole: string, link: string): readonly Piece[] | undefined {
  const active: Piece = { name: 'Active', text: link };
  switch (linkLocation(whole, link)) {
    case LinkLocation.Start:
      return [active, { name: 'End', text: whole.slice(link.length) }];
    case LinkLocation.End:
      return [{ name: 'Start', text: whole.slice(0, -link.length) }, active];
    case LinkLocation.Middle: {
      const [begin, end, ...more] = whole.split(link);
      return more.length > 0
        ? undefined
        : [{ name: 'Begin', text: begin }, active, { name: 'End', text: end }];
    }
    default:
      return undefined;
  }
}
