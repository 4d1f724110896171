/** How many values of a filter can be chosen at a time. */
export const FilterType = {
  Single: 'single',
  Multiple: 'multiple',
  Range: 'range',
} as const;

export type FilterType = (typeof FilterType)[keyof typeof FilterType];
