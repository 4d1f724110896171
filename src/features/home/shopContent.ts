import { ConfigHelper } from '#/config/ConfigHelper';
import { FavouriteActions } from '../favourite/FavouriteActions';
import { HomeActions } from './HomeActions';

/** Asks anew for what the tabs show, which a reset of the shopper's state takes along. */
export const shopContent = () => [
  HomeActions.getTraceId(),
  ...(ConfigHelper.isThemeSupport ? [] : [HomeActions.getCMSPageData({ pageId: 'Homepage' })]),
  HomeActions.getNavigationNode({ pageId: 'Homepage' }),
  ...(ConfigHelper.checkForEmptySlots() ? [HomeActions.getEmptyMessages()] : []),
  HomeActions.fetchRecommendations(),
  FavouriteActions.getProductCodes(),
];
