import { FunctionUtils } from '#/utils/FunctionUtils';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { BackArrow } from './BackArrow';
import { type Face, FaceContext } from './FaceContext';

const story = (name: string, face: Face) => ({
  [name]: () => (
    <>
      <StoryHeading text={name} />
      <FaceContext value={face}>
        <BackArrow onBackPress={FunctionUtils.noop} />
      </FaceContext>
    </>
  ),
});

export const group: StoryGroup = {
  title: 'BackArrow',
  component: BackArrow,
  stories: {
    ...story('BackArrow for English-Android', { os: 'android', direction: 'ltr' }),
    ...story('BackArrow for Arabic-Android', { os: 'android', direction: 'rtl' }),
    ...story('BackArrow for English-iOS', { os: 'ios', direction: 'ltr' }),
    ...story('BackArrow for Arabic-iOS', { os: 'ios', direction: 'rtl' }),
  },
};
