/** What a screen reader tells of a drop-down: what is to be chosen, then what is. */
export const dropdownName = (label: string | undefined, shown: string | undefined): string =>
  [...new Set([label, shown])].filter(Boolean).join(', ');
