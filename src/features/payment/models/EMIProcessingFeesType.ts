/**
 * Holds two fee type codes; their capitals differ, so compare exactly.
 */
export const EMIProcessingFeesType = { percentage: 'Percentage', fixed: 'fixed' } as const;
