/** A listing's two filter buttons. */
export const SearchButtonType = {
  refine: 'Refine',
  category: 'Category',
} as const;

export type SearchButtonType = (typeof SearchButtonType)[keyof typeof SearchButtonType];
