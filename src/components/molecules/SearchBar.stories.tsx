import type { ComponentProps } from 'react';
import { FaceContext } from '../atoms/FaceContext';
import { FullWidth } from '../stories/FullWidth';
import type { StoryGroup } from '../stories/StoryGroup';
import { SearchBar } from './SearchBar';

const bar = (props: ComponentProps<typeof SearchBar>, os?: 'ios' | 'android') => () => (
  <FaceContext value={{ os }}>
    <FullWidth>
      <SearchBar {...props} />
    </FullWidth>
  </FaceContext>
);

export const group: StoryGroup = {
  title: 'SearchBar',
  component: SearchBar,
  stories: {
    'SearchBar in HomeScreen': bar({ showBackArrow: false, editable: false }),
    'SearchBar in Android': bar({ showBackArrow: true, editable: true }, 'android'),
    'SearchBar in iOS': bar({ showBackArrow: false, editable: true, showCancel: true }, 'ios'),
  },
};
