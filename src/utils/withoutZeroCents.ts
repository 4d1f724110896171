/** A text without its first ".00"; amounts with three decimals ("KWD 1.000") stay whole. */
export const withoutZeroCents = (text: string): string => text.replace(/\.00(?!\d)/, '');
