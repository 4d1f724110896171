/**
 * An address up to what only this one link carries: its parameters and its place in the page. Slashes and blanks that
 * were typed at the end are no part of a name.
 */
export const withoutQuery = (address = ''): string =>
  address.split(/[?#]/, 1)[0].replace(/(?:[\s/]|%20)+$/, '');
