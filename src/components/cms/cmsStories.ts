import type { Stories } from '../stories/StoryGroup';

export const cmsStories: Stories = {
  CmsCarouselLayout: () => import('./CmsCarouselLayout.stories'),
};
