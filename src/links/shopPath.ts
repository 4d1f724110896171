import { GroupSites } from './GroupSites';
import { ownPath } from './ownPath';

/**
 * The path in which the shop's words count: none on a stranger's site, and what follows "/static/" or "/modular/"
 * is a page's own name. Only a category may be called so too: "/sofas/modular/c/modular-sofas". A link that was
 * escaped as a whole hides where its query begins.
 */
export function shopPath(url: string): string {
  const [, site, path] = /^([^/?#]*:\/\/[^/?#]*)?([^?#]*)/.exec(ownPath(url)) ?? [];
  if (site && !GroupSites.hold(site)) return '';
  return path.split(/%(?:25)*3F/i, 1)[0].replace(/(\/static\/|\/modular\/(?![cp]\/)).*/s, '$1');
}
