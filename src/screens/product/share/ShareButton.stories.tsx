import { type Face, FaceContext } from '#/components/atoms/FaceContext';
import { AtStart } from '#/components/stories/AtStart';
import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ShareButton } from './ShareButton';

const story = (name: string, os: Face['os']) => ({
  [name]: headed(name, () => (
    <AtStart>
      <FaceContext value={{ os }}>
        <ShareButton handleShare={FunctionUtils.noop} />
      </FaceContext>
    </AtStart>
  )),
});

export const group: StoryGroup = {
  title: 'Share Button',
  component: ShareButton,
  stories: {
    ...story('Share Button android', 'android'),
    ...story('Share Button iOS', 'ios'),
  },
};
