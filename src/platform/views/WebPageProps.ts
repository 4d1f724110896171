import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PageState {
  readonly url: string;
  readonly title: string;
  readonly canGoBack: boolean;
}

export interface WebPageHandle {
  goBack(): void;
  reload(): void;
  /** No page has come yet. */
  isEmpty(): boolean;
  /** Runs a script in the page that is shown now. */
  inject(script: string): void;
}

export interface WebPageProps {
  readonly ref?: Ref<WebPageHandle>;
  readonly source: { readonly uri: string } | { readonly html: string };
  readonly style?: StyleProp<ViewStyle>;
  /** Runs in every page after it has loaded. */
  readonly script?: string;
  /** Runs in every page before its own scripts; in the browser not before it has loaded. */
  readonly earlyScript?: string;
  /** What the page posts through `window.ReactNativeWebView.postMessage`, and the address it came from. */
  readonly onMessage?: (data: string, url: string) => void;
  readonly onNavigation?: (state: PageState) => void;
  /** Asked before the page goes somewhere else; false keeps it where it is. */
  readonly canLoad?: (url: string) => boolean;
  /** Where a site asks who the shopper is. An iPhone shows that in a private view, which forgets it when it closes. */
  readonly isSignIn?: (url: string) => boolean;
  readonly onLoadEnd?: () => void;
  readonly onError?: () => void;
  /** A page came, but with an error's status. Browsers tell of the app's own origin only. */
  readonly onHttpError?: () => void;
  /** Stands in the place of a page that could not be had. Without it, phones name the error by its code. */
  readonly renderError?: () => ReactElement;
  /** What the page is told of the program that shows it. A browser has its own name. */
  readonly userAgent?: string;
  readonly scrollEnabled?: boolean;
  /** A video site's player: it waits for a tap, and may fill the screen. */
  readonly isPlayer?: boolean;
  /** The address that a player names as the one that shows it. The largest video site plays nothing without. */
  readonly baseUrl?: string;
  readonly testProps?: object;
}
