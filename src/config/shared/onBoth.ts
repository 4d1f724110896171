/** A setting that could differ between the phones, and does not. */
export const onBoth = <T>(value: T) => ({ ios: value, android: value });
