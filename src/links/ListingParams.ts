import type { SearchCriteria } from '#/features/search/SearchCriteria';

/** The product listing's parameters. */
export type ListingParams = {
  /** Without them, and under a name with "-", the listing takes over the search that is stored under this name. */
  readonly stackName?: string;
  readonly searchCriteria?: SearchCriteria;
  /** Without it the category's name is the title. */
  readonly pageTitle?: string;
  /** The listing starts again at its first page whenever the app returns to the foreground. */
  readonly isResetSearchProducts?: boolean;
  /** What product pages are told of where the shopper comes from. */
  readonly fromNavigationPath?: string;
  /** Told just before the back arrow closes the listing. */
  readonly onGoBack?: () => void;
};
