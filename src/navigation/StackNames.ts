/** The tabs as search and listing screens know them: each keeps its own search. The Shop tab has none. */
export const StackNames = {
  home: 'Home',
  search: 'Search',
  basket: 'Basket',
  favourite: 'Favourite',
  myAccount: 'MyAccount',
} as const;
