import { ConfigHelper } from '#/config/ConfigHelper';
import { byHttps } from '#/platform/views/byHttps';

/** The address of a page that a link names: a whole one, or a path of the storefront. */
export function webPageAddress(link: string): string {
  if (/^(https?:\/\/|tel:)/i.test(link)) return byHttps(link);
  const path = link.startsWith('/') ? link : `/${link}`;
  return (ConfigHelper.getHtmlDomainName() + path).replace('{language}', ConfigHelper.getLanguage());
}
