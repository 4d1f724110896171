import type { PageContext } from './PageContext';

/** Products for a rail on a content page. A rail without any is left out of the page. */
export function railProducts(_context: PageContext, _rail: 'new' | 'popular' | 'sale'): readonly object[] {
  return [];
}
