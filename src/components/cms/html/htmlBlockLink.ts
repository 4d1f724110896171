import { GroupSites } from '#/links/GroupSites';
import { StringUtils } from '#/utils/StringUtils';

const trackingKeys = ['ec', 'ea', 'el'];

/** Where a link in marketing HTML leads inside the app, and the event that it carries in its query. */
export function htmlBlockLink(address: string, isOwnSite: boolean) {
  const [, site = '', path = '', query = ''] =
    /^(\w+:\/\/[^/?#]*)?([^?#]*)(?:\?([^#]*))?/.exec(address) ?? [];
  const isInGroup = isOwnSite || !site || GroupSites.hold(site);
  const behindLanguage = isInGroup ? /\/(?:en|ar)(\/.*|)$/.exec(path)?.[1] : undefined;
  const page = behindLanguage ?? (isOwnSite ? path : site + path);
  const kept = query.split('&').filter((pair) => pair && !trackingKeys.includes(pair.split('=', 1)[0]));

  const values = StringUtils.queryParamsFromURL(`?${query}`);
  const [event, eventAction, eventLabel] = trackingKeys.map((key) => String(values[key] ?? ''));
  return {
    target: (page || '/') + (kept.length > 0 ? `?${kept.join('&')}` : ''),
    tracked: { event, eventAction, eventLabel },
  };
}
