import type { Stories } from '#/components/stories/StoryGroup';

export const searchStories: Stories = {};
