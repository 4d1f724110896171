import type { StoryGroup } from '#/components/stories/StoryGroup';

type StoryModule = Promise<{ readonly group: StoryGroup }>;

/** Every group by its file's name. A story's module is loaded when it is drawn, so the shop does not pay for it. */
export const stories: Readonly<Record<string, () => StoryModule>> = {
  Text: () => import('#/components/atoms/Text.stories'),
};
