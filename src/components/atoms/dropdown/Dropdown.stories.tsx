import { AtStart } from '../../stories/AtStart';
import { type StoryGroup, StoryHeading } from '../../stories/StoryGroup';
import { Dropdown } from './Dropdown';

const entries = [
  { label: '1', value: 1 },
  { label: '2', value: 2 },
];

export const group: StoryGroup = {
  title: 'Dropdown',
  component: Dropdown,
  stories: {
    Dropdown: () => (
      <>
        <StoryHeading text="DropDown" />
        <AtStart>
          <Dropdown data={entries} value={1} />
        </AtStart>
      </>
    ),
  },
};
