import { orderLimit } from '#/features/product/orderLimit';

export const EntriesUtils = {
  /** The quantities on offer: no more than are to be had, nor than one order may take. */
  getPickerItem: (total: number, threshold: number) =>
    Array.from({ length: Math.min(total, orderLimit(threshold)) }, (_, index) => {
      const value = String(index + 1);
      return { label: value, value };
    }),
};
