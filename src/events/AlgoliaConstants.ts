/** Pieces of storefront search and category links. */
export const AlgoliaConstants = {
  CATEGORY_PATH: '/c/',
  CATEGORY_SEPARATOR: '/',
  CATEGORY_NAME_SEPARATOR: '-',
  CATEGORY_MAKEUP: 'makeup',
  QUERY_COLOR: '?q=color.',
  QUERY_ASSIGNMENT: ':',
  QUERY_SIZE: '?q=sizeAll:',
  SEARCH_MANUFACTURER: '/search?q=manufacturerName.',
  APOSTROPHE_CHAR: "'",
  APOSTROPHE_ENCODED: '&#39;',
  QUERY_MANUFACTURER: '?q=manufacturerName.',
} as const;
