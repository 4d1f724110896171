/** "NEW DELHI-WEST" becomes "New Delhi West". */
export const startCase = (text: string): string =>
  (text.toLowerCase().match(/[\p{L}\p{M}\p{N}'’]+/gu) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
