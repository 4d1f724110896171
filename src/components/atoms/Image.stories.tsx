import { StyleSheet } from 'react-native';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { samplePictures } from '../stories/samplePictures';
import { Image } from './Image';
import { ImageGird } from './ImageGird';
import { ImageRound } from './ImageRound';
import { Text } from './Text';

const properties = [
  ['height:', ' number'],
  ['width:', ' number | string'],
  ['placeHolderSource:', ' ImageSourcePropType | number (Optional)'],
  ['placeHolderSource:', ' string | number'],
  ['ImageProps'],
];

export const group: StoryGroup = {
  title: 'Image',
  component: Image,
  stories: {
    Image: () => (
      <>
        <StoryHeading text="Image" />
        <Image height={100} width={100} source={{ uri: samplePictures[0] }} prefix="img" />
        <StoryHeading text="Props" />
        {properties.map(([name, type = '']) => (
          <Text key={name + type} type="small">
            {name}
            <Text type="small" style={styles.type}>
              {type}
            </Text>
          </Text>
        ))}
      </>
    ),
    'Image round': () => (
      <>
        <StoryHeading text="Image Round" />
        <ImageRound size={100} source={{ uri: samplePictures[0] }} />
      </>
    ),
    'Image Gird ': () => (
      <>
        <StoryHeading text="Image Gird" />
        <ImageGird data={samplePictures.slice(0, 4)} renderItemStyle={styles.cell} />
      </>
    ),
  },
};

const styles = StyleSheet.create({
  type: { color: 'gray' },
  cell: { width: 120, height: 120, margin: 4 },
});
