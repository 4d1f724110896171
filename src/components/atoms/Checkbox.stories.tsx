import { Images } from '#/theme/Images';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { Checkbox } from './Checkbox';

export const group: StoryGroup = {
  title: 'Checkbox',
  component: Checkbox,
  stories: {
    Checkbox: () => (
      <>
        <StoryHeading text="Checkbox" />
        <Checkbox selected label="selected" />
        <Checkbox label="Unselected" />
        <Checkbox selected labelFirst label="label first" />
        <Checkbox label="with a second icon" secondaryIcon={Images.infoIcon} />
      </>
    ),
  },
};
