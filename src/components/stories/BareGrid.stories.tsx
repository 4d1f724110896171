import { FlashList } from '@shopify/flash-list';
import { Image } from 'expo-image';
import { Text, View } from 'react-native';
import { theme } from '#/theme/theme';
import { FullWidth } from './FullWidth';
import type { StoryGroup } from './StoryGroup';
import { samplePictures } from './samplePictures';

const tiles = Array.from({ length: 400 }, (_, index) => index);
const side = theme.viewport.width / 2;

const renderTile = ({ item }: { item: number }) => (
  // About as high as a listing's tile, so that as many lines are in view.
  <View style={{ height: side + 170 }}>
    <Image
      source={samplePictures[item % samplePictures.length]}
      recyclingKey={String(item)}
      style={{ width: side, height: side }}
    />
    <Text>{`AED ${item}`}</Text>
    <Text>{`Product ${item + 1}`}</Text>
  </View>
);

/** The least that a grid of products can cost: the listing is measured beside it. */
export const group: StoryGroup = {
  title: 'Bare grid',
  component: FlashList,
  stories: {
    '400 tiles': () => (
      <FullWidth>
        <View style={{ height: theme.viewport.height - 120 }}>
          <FlashList testID="lstProducts" data={tiles} numColumns={2} renderItem={renderTile} />
        </View>
      </FullWidth>
    ),
  },
};
