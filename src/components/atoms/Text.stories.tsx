import { Fragment } from 'react';
import { type StoryGroup, StoryHeading, StoryLabel } from '../stories/StoryGroup';
import { Label } from './Label';
import { Text } from './Text';
import { Title } from './Title';

const sample = 'Lorem ipsum dolor sit amet';

const page = (type: 'small' | 'regular', name: string) => () => (
  <>
    <StoryHeading text={`Text \`type='${type}'\``} />
    <Text type={type}>{sample}</Text>
    <StoryHeading text={`${name} Label`} />
    <Label type={type}>{sample}</Label>
    <StoryHeading text={`${name} title`} />
    <Title type={type}>{sample}</Title>
  </>
);

export const group: StoryGroup = {
  title: 'Text',
  component: Text,
  stories: {
    'all variants': () => (
      <>
        <StoryHeading text="Text" />
        {(['small', 'regular', 'large'] as const).map((type) => (
          <Fragment key={type}>
            <StoryLabel text={type.toUpperCase()} />
            <Text type={type}>{sample}</Text>
          </Fragment>
        ))}
      </>
    ),
    small: page('small', 'Small'),
    regular: page('regular', 'Regular'),
    large: () => (
      <>
        <StoryHeading text={"Text `type='large'`"} />
        <Text type="large">{sample}</Text>
      </>
    ),
  },
};
