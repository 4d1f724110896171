/*
 * Exports a record of stories that has no entries.
 */
import type { Stories } from '../stories/StoryGroup';

export const productStories: Stories = {};
