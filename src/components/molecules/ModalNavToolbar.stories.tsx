import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { ModalNavToolbar } from './ModalNavToolbar';

export const group: StoryGroup = {
  title: 'ModalNavToolbar',
  component: ModalNavToolbar,
  stories: {
    'Way out': () => (
      <>
        <StoryHeading text="Way out" />
        <ModalNavToolbar title="Sign In" />
      </>
    ),
    'Way back': () => (
      <>
        <StoryHeading text="Way back" />
        <ModalNavToolbar title="A title that is much longer than its bar is wide" showBackButton />
      </>
    ),
  },
};
