/** A whole amount as an English page in the UAE writes it. */
export const dirhams = (amount = 0): string => `AED ${amount.toLocaleString('en-US')}`;
