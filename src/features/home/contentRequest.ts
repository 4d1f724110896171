import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import { UserSelector } from '../user/UserSelector';

/** The full id of one of the site's pages. */
export const sitePage = (name: string): string => `${ConfigHelper.getSiteId()}-${name}`;

function userGrouphash(): string {
  const state = StoreProviderService.getStore()?.getState();
  return (state && UserSelector.getUserProfile(state)?.userGroupsHashString) ?? '';
}

/** Who waits for a page that does not come had better be told. */
export const longestRead = 20_000;

/** A read of the shop's own content. What a page shows can depend on the groups that the shopper is in. */
export const contentRequest = async <P extends object>(params: P) => ({
  pathParams: await CommonService.getBasePathParams(),
  params: { ...params, userGrouphash: userGrouphash() },
  timeout: longestRead,
});
