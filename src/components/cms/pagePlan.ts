import type { CMSPage, CMSSlot } from '#/features/home/models/CMSPage';
import { CmsComponentTypes as Types } from './CmsComponentTypes';

/** A name may fit several; the first counts. */
const localKinds = [
  ['webPage', (name: string) => name.split('-').includes(Types.staticWebContent)],
  ['promises', (name: string) => name === Types.HomePageUSPMessage],
  ['offer', (name: string) => name.includes(Types.MonetatePromoStrip)],
  ['reviews', (name: string) => name.includes(Types.RatingsReviewsBanner)],
  ['html', (name: string) => name.includes(Types.HTMLStrip)],
  ['buyAgain', (name: string) => name.includes(Types.BuyItAgainRail)],
] as const;

export type LocalKind = (typeof localKinds)[number][0];

/** `index` is the name's place in the configured order, by which reports know the slot. */
export type PlannedSlot = { readonly name: string; readonly index: number } & (
  | { readonly slot: CMSSlot; readonly local?: undefined }
  | { readonly local: LocalKind; readonly slot?: undefined }
);

/**
 * What a page shows, from top to bottom: its own slots and, for names that it lacks, the app's blocks. Some orders name
 * a slot twice in a row, which stands for one.
 */
export const pagePlan = ({ slots }: CMSPage, slotOrder: readonly string[]): PlannedSlot[] =>
  slotOrder.flatMap((name, index): PlannedSlot[] => {
    if (name === slotOrder[index - 1]) return [];
    const slot = slots.find(({ slotId }) => slotId === name);
    if (slot) return slot.components.length > 0 ? [{ name, index, slot }] : [];
    const local = localKinds.find(([, fits]) => fits(name))?.[0];
    return local ? [{ name, index, local }] : [];
  });

/** The app's own blocks mostly stay out of sight, so they alone make no page. */
export const isBlankPage = (page: CMSPage, slotOrder: readonly string[]): boolean =>
  !pagePlan(page, slotOrder).some(({ slot, local }) => slot || local === 'webPage');
