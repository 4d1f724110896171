/** The sandbox and other servers of a developer. */
const ownMachine = /^(localhost|[\d.]+)$|:/i;

/** Phones refuse pages by plain HTTP, and hardly a site is left that has no HTTPS. */
export function byHttps(address: string): string {
  const host = /^http:\/\/(?:[^/?#]*@)?([^/?#]+)/i.exec(address)?.[1];
  return host && !ownMachine.test(host) ? address.replace(/^http/i, 'https') : address;
}
