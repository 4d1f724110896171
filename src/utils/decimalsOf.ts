const inThousandths = ['KWD', 'BHD', 'OMR'];

/** Dinars and the Omani rial have a thousand coins: with two decimals an amount is not what is charged. */
export const decimalsOf = (currencyIso: string): 2 | 3 => (inThousandths.includes(currencyIso) ? 3 : 2);
