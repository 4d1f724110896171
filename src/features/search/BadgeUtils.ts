import { ConfigHelper } from '#/config/ConfigHelper';
import type { ProductBadgeRecord } from '#/models/AlgoliaProductBadge';
import { palette } from '#/theme/palette';

export type BadgeCorner = 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight';

/** A badge as it is drawn. */
export interface TransformedBadge {
  /** Empty for a place that the app does not know. */
  readonly position: BadgeCorner | '';
  readonly color: string;
  readonly textColor: string;
  readonly title: string;
  readonly item: ProductBadgeRecord;
}

/** The backend names a corner by a word or by a number. */
const corners = new Map<string, BadgeCorner>([
  ['rightleft', 'topLeft'],
  ['1', 'topLeft'],
  ['righttop', 'topRight'],
  ['2', 'topRight'],
  ['leftbottom', 'bottomLeft'],
  ['3', 'bottomLeft'],
  ['rightbottom', 'bottomRight'],
  ['4', 'bottomRight'],
]);

function transform(item: ProductBadgeRecord): TransformedBadge {
  const isVorn = ConfigHelper.isConceptVorn();
  const configured = ConfigHelper.getReStructuredBadgeColorMap(item.cssStyle?.toLowerCase() || 'default');
  return {
    position: corners.get(String(item.position)) ?? '',
    color: configured.backgroundColor || (isVorn ? palette.white : palette.badgeDefault),
    textColor: configured.textColor || (isVorn ? palette.black : palette.white),
    title: item.title ?? '',
    item,
  };
}

export const BadgeUtils = {
  /** The visible badges, placed and coloured. */
  getTransformedBadge: (
    badges: readonly (ProductBadgeRecord | null | undefined)[] = [],
  ): TransformedBadge[] => badges.flatMap((badge) => (badge?.visibility === true ? [transform(badge)] : [])),
};
