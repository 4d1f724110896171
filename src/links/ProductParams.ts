import type { RouteNames } from '#/navigation/RouteNames';

/** The product page's parameters. */
export type ProductParams = {
  /** Of the product, of one of its colours or of a size. */
  readonly code: string;
  readonly name?: string;
  /** The list that the shopper comes from, for tracking. */
  readonly fromScreen?: string;
  /** The search that showed the product, for its insights. */
  readonly queryId?: string;
  /** The tile that was tapped showed a rating. */
  readonly hasRatings?: boolean;
  /** The tab, handed on to the screens that the page opens. */
  readonly stackName?: string;
  /** Told just before the page goes back. */
  readonly onGoBack?: () => void;
  /** Going back leads on to this screen. */
  readonly routeName?: (typeof RouteNames)['basket' | 'favourite'];
  /** How many products lie between the shopper and where the journey began. */
  readonly index?: number;
};
