import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import { theme } from '#/theme/theme';
import { Button } from '../atoms/Button';
import { Divider } from '../atoms/Divider';
import { ListItem } from '../molecules/ListItem';
import { FullWidth } from './FullWidth';
import type { StoryGroup } from './StoryGroup';
import { samplePictures } from './samplePictures';

const rows = Array.from({ length: 200 }, (_, index) => index);
const chevron = { type: 'icon', iconName: 'chevron' } as const;

const Row = ({ index }: { index: number }) => (
  <View style={{ paddingHorizontal: theme.layout.screenPadding }}>
    <ListItem
      title={{ text: `Row ${index + 1}`, subTitle: 'tamsik' }}
      leftContainer={{ type: 'image', source: samplePictures[index % samplePictures.length] }}
      rightContainer={chevron}
      testPropString={`row${index + 1}`}
    />
    <Button type="ghost" size="small" title="Add to basket" />
    <Divider />
  </View>
);

/** What a list in the shop weighs: it must scroll smoothly on a slow phone. */
export const group: StoryGroup = {
  title: 'Long list',
  component: FlashList,
  stories: {
    '200 rows': () => (
      <FullWidth>
        <View style={{ height: theme.viewport.height - 100 }} aria-label="rows">
          <FlashList data={rows} keyExtractor={String} renderItem={({ item }) => <Row index={item} />} />
        </View>
      </FullWidth>
    ),
  },
};
