import { GroupSites } from '#/links/GroupSites';
import { LinkTests } from '#/links/LinkTests';
import { withoutQuery } from '#/utils/withoutQuery';

const programmes = [
  LinkTests.isVantorPlusBlogUrl,
  LinkTests.isVeloraBlogUrl,
  LinkTests.isBasicsBlogUrl,
  LinkTests.isDisneyUrl,
  LinkTests.isLoyaltyUrl,
];

/** What a link in the blog block opens. Host and path decide: a query may name anything. */
export function blogLinkKind(url: string, isInStorefront: boolean): 'screen' | 'video' | 'listing' | 'page' {
  const address = withoutQuery(url);
  if (isInStorefront || LinkTests.isBlogUrl(address)) return 'screen';
  if (LinkTests.isYoutubeUrl(address)) return 'video';
  if (GroupSites.isShopLink(url) && LinkTests.isProductSearchUrl(url)) return 'listing';
  return programmes.some((test) => test(address)) ? 'screen' : 'page';
}
