/** How a suggested query is shown and searched: "RED dress" becomes "Red dress". */
export const capitalised = (query: string): string =>
  query.charAt(0).toUpperCase() + query.slice(1).toLowerCase();
