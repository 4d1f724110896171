/** A link in the apps' own scheme may name no site, only a path: "tvorvellaae://wishlist", "tvorvellaae://?/c/shoes". */
export const ownPath = (url: string): string =>
  url.replace(/^(?:tv[a-z]+ae|torvane):\/\/(?=buy-|[^./?#]*(?:[/?#]|$))(?:\?(?=\/))?\/*/i, '/');
