/** Search results hold products tagged with any of these brands. */
export const tagged = (...brands: string[]) => JSON.stringify([brands]);

export const soldByDastrel = tagged('tamsik', 'nimbra', 'orvella', 'brasko', 'dastrel', 'gaddro');
