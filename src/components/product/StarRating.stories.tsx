/*
 * Shows two and a half stars three times: pressable at the default size, disabled, and pressable
 * at size 40.
 */
import { FunctionUtils } from '#/utils/FunctionUtils';
import { AtStart } from '../stories/AtStart';
import { headed, type StoryGroup, StoryLabel } from '../stories/StoryGroup';
import { StarRating } from './StarRating';

/**
 * The pressable ones need an `onPress`, since a rating without a handler is drawn as a picture,
 * like the disabled one.
 */
export const group: StoryGroup = {
  title: 'StarRating',
  component: StarRating,
  stories: {
    StarRating: headed('StarRating', () => (
      <AtStart>
        <StoryLabel text="default" />
        <StarRating rating={2.5} onPress={FunctionUtils.noop} />
        <StoryLabel text="disabled" />
        <StarRating rating={2.5} isDisabled />
        <StoryLabel text="size=40" />
        <StarRating rating={2.5} size={40} onPress={FunctionUtils.noop} />
      </AtStart>
    )),
  },
};
