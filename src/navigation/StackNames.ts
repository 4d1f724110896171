/** The tabs' names for search and listing screens, which hand a search on under them. The Shop tab has none. */
export const StackNames = {
  home: 'Home',
  search: 'Search',
  basket: 'Basket',
  favourite: 'Favourite',
  myAccount: 'MyAccount',
} as const;
