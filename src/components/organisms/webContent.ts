/** What a web view shows: a page by its address, or given HTML. */
type WebSource = { readonly uri: string } | { readonly html: string };

const emptyPage = '<p>No Html Source</p>';

export const webContent = {
  emptyPage,

  /** A whole page around a fragment. */
  page: (fragment: string, style: string): string =>
    '<!DOCTYPE html><html><head>' +
    '<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">' +
    `</head><body><style>${style}</style>${fragment}</body></html>`,

  /** Only the web's own addresses: others could run code, or read the phone's files. */
  fromAddress: (address = ''): WebSource =>
    /^https?:\/\/[^\s/]/i.test(address) ? { uri: address } : { html: emptyPage },

  /** Shows a page made for a desk at half its size, so that its tables fit. Two fingers enlarge it. */
  viewportScript: (width: number, height: number): string => `
    const viewport = document.createElement('meta');
    viewport.name = 'viewport';
    viewport.content = 'width=${width}, height=${height}, initial-scale=0.5, user-scalable=yes';
    document.head.appendChild(viewport);`,
};
