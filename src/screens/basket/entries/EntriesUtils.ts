import { orderLimit } from '#/features/product/orderLimit';

/** Thousands of choices for each product hold up the screen. Whoever wants more gets there in steps. */
const longestStep = 99;

export const EntriesUtils = {
  /** The quantities on offer: no more than are to be had, nor than one order may take. */
  getPickerItem: (total: number, threshold: number, held = 0) =>
    Array.from({ length: Math.min(total, orderLimit(threshold), held + longestStep) }, (_, index) => {
      const value = String(index + 1);
      return { label: value, value };
    }),
};
