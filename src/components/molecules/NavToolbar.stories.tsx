import type { ComponentProps } from 'react';
import { Images } from '#/theme/Images';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { type Face, FaceContext } from '../atoms/FaceContext';
import { AtStart } from '../stories/AtStart';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { NavToolbar } from './NavToolbar';

type Props = ComponentProps<typeof NavToolbar>;

const onAndroid: Partial<Face> = { os: 'android' };

const page =
  (heading: string, props: () => Props, face: Partial<Face> = {}) =>
  () => (
    <>
      <StoryHeading text={heading} />
      <AtStart>
        <FaceContext value={face}>
          <NavToolbar {...props()} onBackPress={FunctionUtils.noop} />
        </FaceContext>
      </AtStart>
    </>
  );

const closing: Props = { displayBackArrow: false, leftButtonText: 'Close' };

export const group: StoryGroup = {
  title: 'NavToolbar',
  component: NavToolbar,
  stories: {
    'NavToolbar with title and back Button': page(
      'NavToolbar with title and back Button',
      () => ({ displayBackArrow: true, title: 'Title' }),
      onAndroid,
    ),
    'NavToolbar with no title and back Button': page(
      'NavToolbar with no title and back Button',
      () => ({ displayBackArrow: true }),
      onAndroid,
    ),
    'NavToolbar with title': page('Nav Toolbar with title', () => ({
      displayBackArrow: false,
      title: 'Title',
    })),
    'NavToolbar with title and left button': page('Nav Toolbar with left button', () => ({
      ...closing,
      title: 'Title',
    })),
    'NavToolbar with logo': page('NavToolbar with logo', () => ({ ...closing, logo: true })),
    'NavToolbar with logo for arabic': page('NavToolbar with logo for arabic', () => ({
      ...closing,
      logo: true,
      logoSrc: Images.logoAr,
    })),
  },
};
