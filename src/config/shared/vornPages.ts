import { letters } from './letters';
import { without } from './slotOrder';
import type { Slots } from './slots';
import { noticePage } from './webPages';

const suffixes = [
  ...letters('A', 'J').map((l) => `v2-Section1${l}Slot`),
  ...letters('A', 'D').map((l) => `v2-Section4${l}Slot`),
  'v2-Section5ASlot',
  ...letters('A', 'Q').map((l) => `v2-Section6${l}Slot`),
];

/** No home list, 26 sections a department, its own category and empty-search pages. The kids' page stands under "dovive". */
export const vornPages = (slots: Slots, ...leftOut: string[]) => {
  const page = (word: string) => without(slots.department(word, 6, 'Z'), ...leftOut);
  return {
    womenDepartmentSlotList: page('women'),
    menDepartmentSlotList: page('men'),
    doviveDepartmentSlotList: page('kids'),
    categorySlotSuffix: suffixes,
    noSearchResultPage: [1, 2, 3].map((n) => `SearchCategorySlot${n}-emptySearchPage`),
  };
};
export const vornNotice = noticePage('TM', 'ae'); // tamsik's page, in most countries
