import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GatewayPageProps {
  readonly source: { readonly uri: string } | { readonly html: string };
  /** The pages may show what the camera sees. */
  readonly hasCamera?: boolean;
  /** Whether this is the address on which the gateway's pages end. No other page is read or listened to. */
  readonly isResult: (url: string) => boolean;
  /** Called when the result's page begins to load, which is not meant for the shopper's eyes. */
  readonly onResultComing?: () => void;
  /** Called once, with the result's markup. */
  readonly onResult: (markup: string) => void;
  readonly onLoadStart?: () => void;
  readonly onLoadEnd?: () => void;
  /** A page could not be had, or tells of an error. Browsers tell the latter only, and of the app's own origin. */
  readonly onError?: () => void;
  /** The phone needed the memory and has ended the page. It is white then, and must not be loaded a second time. */
  readonly onGone?: () => void;
  /**
   * Given a link that is no page, such as one into the bank's own app, while the page stays as it is. Gives the page to
   * go on with, if any. Without this, such a link is loaded, and fails.
   */
  readonly openLink?: (url: string) => Promise<string | undefined>;
  /** Stands in the place of a page that could not be had; not of one that tells of an error. */
  readonly renderError?: () => ReactElement;
  readonly style?: StyleProp<ViewStyle>;
}
