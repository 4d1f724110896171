import type { AppNavigation } from '#/navigation/AppNavigation';

/** What an attribution link carries beside its address. */
export interface LinkExtras {
  readonly trackingURL?: string;
  readonly orderID?: string;
  readonly cartId?: string;
  readonly [name: string]: unknown;
}

/** A link that did not come from the screen in front. */
export interface OutsideLink {
  readonly url: string;
  /** The phone's word for the app's state, or one that stays where the shopper is. */
  readonly appState: string;
  /** Of the screen that asks, when one does. */
  readonly navigation?: AppNavigation;
  /** The screen that asks closes. */
  readonly isInPlace?: boolean;
  /** Only of a link that opened the app, which anybody may have written. */
  readonly extras?: LinkExtras;
}
