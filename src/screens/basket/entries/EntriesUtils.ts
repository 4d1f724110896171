export const EntriesUtils = {
  /** The quantities on offer: no more than are to be had, nor than one order may take unless that is negative. */
  getPickerItem: (total: number, threshold: number) =>
    Array.from({ length: threshold < 0 ? total : Math.min(total, threshold) }, (_, index) => {
      const value = String(index + 1);
      return { label: value, value };
    }),
};
