import { cmsStories } from '#/components/cms/cmsStories';
import { productStories } from '#/components/product/productStories';
import { kitStories } from '#/components/stories/kitStories';
import type { Stories } from '#/components/stories/StoryGroup';
import { accountStories } from '#/screens/account/accountStories';
import { basketStories } from '#/screens/basket/basketStories';
import { searchStories } from '#/screens/search/searchStories';

export const stories: Stories = {
  ...kitStories,
  ...cmsStories,
  ...productStories,
  ...searchStories,
  ...basketStories,
  ...accountStories,
};
