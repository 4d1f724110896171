import { deviceInfo } from '#/platform/device/deviceInfo';
import { isPage } from '#/platform/views/isPage';

interface WayOut {
  /** Opened by another app, if there is one. */
  readonly app?: string;
  /** Where to go on without the app. */
  readonly page?: string;
}

/** The phone's files, and the links that lead into this app itself. */
const barred = /^(javascript|file|content|tv\w*ae|torvane|fb\d\w*):/i;
const isBarred = (address: string): boolean =>
  barred.test(address) || address.toLowerCase().startsWith(`${deviceInfo.bundleId.toLowerCase()}:`);

/** Nobody can pay in a store. */
const isStore = (page: string): boolean =>
  /^https:\/\/(play\.google|(apps|itunes)\.apple|appgallery[\w.]*\.huawei)\.com\b/i.test(page);

function decoded(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** Where a link on a bank's page leads that is no page itself. */
export function wayOutOf(link: string): WayOut {
  // Android's own form, which React Native cannot open: "intent://pay#Intent;scheme=upi;…;end".
  const [, data, extras = ''] = /^intent:(.*)#Intent;(.*)$/i.exec(link) ?? [];
  if (data === undefined) return isBarred(link) ? {} : { app: link };
  const extra = (name: string) => decoded(new RegExp(`(?:^|;)${name}=([^;]*)`).exec(extras)?.[1]);
  const scheme = extra('scheme');
  const address = scheme ? `${scheme}:${data}` : data;
  if (isBarred(address)) return {};
  const fallback = extra('S.browser_fallback_url');
  const page = /^https:/i.test(fallback) && !isStore(fallback) ? fallback : undefined;
  return isPage(address) && !isStore(address) ? { page: page ?? address } : { app: address, page };
}
