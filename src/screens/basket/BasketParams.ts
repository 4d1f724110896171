/** The basket's parameters. Both are emptied once they have been acted on. */
export type BasketParams = {
  /** A link to checkout, or one to the basket. */
  readonly from?: 'deepLink' | 'cartDeepLink' | '';
  /** The basket that a link to checkout means. */
  readonly cartId?: string;
};
