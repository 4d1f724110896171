import { StyleSheet } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { TransformedBadge } from '#/features/search/BadgeUtils';

const inside = StyleSheet.create({
  lowest: { bottom: 0, start: 0 },
  raised: { bottom: 24, start: 0 },
});

/** Two brands' badges have a margin of 8, which this takes back. */
const flush = StyleSheet.create({
  lowest: { bottom: -8, start: -8, borderRadius: 0 },
  raised: { bottom: 24, start: -8, borderRadius: 0 },
});

/** The new listing stacks both bottom badges where the line starts. */
export function newListingBadgeStyles(badges: readonly TransformedBadge[]) {
  const { lowest, raised } = ConfigHelper.isConceptVorn() || ConfigHelper.isConceptKarvel() ? flush : inside;
  const isStacked = badges.some(({ position }) => position === 'bottomRight');
  return { bottomRightBadgeStyle: lowest, bottomLeftBadgeStyle: isStacked ? raised : lowest };
}
