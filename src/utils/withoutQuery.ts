/** An address up to what only this one link carries: its parameters and its place in the page. */
export const withoutQuery = (address = ''): string => address.split(/[?#]/, 1)[0];
