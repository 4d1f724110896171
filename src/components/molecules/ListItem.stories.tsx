import type { ComponentProps } from 'react';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { samplePictures } from '../stories/samplePictures';
import { ListItem } from './ListItem';

const page = (heading: string, props: ComponentProps<typeof ListItem>) => () => (
  <>
    <StoryHeading text={heading} />
    <ListItem {...props} testPropString="story" />
  </>
);

const chevron = { type: 'icon', iconName: 'chevron' } as const;
const count = { type: 'text', text: '2' } as const;
const customTitle = (
  <Text type="regular">
    <Text type="regular" textType="bold">
      search query
    </Text>
    {' in '}
    <Text type="regular" style={{ color: theme.colors.primaryColor }}>
      category
    </Text>
  </Text>
);

export const group: StoryGroup = {
  title: 'ListItem',
  component: ListItem,
  stories: {
    'Left icon with title and concept': page('Left Icon and Title with concept', {
      title: { text: 'Title', subTitle: 'tamsik' },
      leftContainer: { type: 'icon', iconName: 'legacy-search' },
    }),
    'Right icon with title': page('Right Icon and Title', {
      title: { text: 'Title' },
      rightContainer: chevron,
    }),
    'Left and right image': page('Left and right images', {
      leftContainer: { type: 'image', source: samplePictures[0] },
      rightContainer: { type: 'image', source: samplePictures[1] },
    }),
    'Text on right': page('Text on Right end', {
      title: { text: 'Title' },
      leftContainer: chevron,
      rightContainer: count,
    }),
    'Custom Title': page('Text on Right end', {
      title: { renderCustomTitle: customTitle },
      leftContainer: chevron,
      rightContainer: count,
    }),
  },
};
