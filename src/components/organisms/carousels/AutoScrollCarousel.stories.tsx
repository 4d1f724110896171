import { Image, View } from 'react-native';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';
import { FullWidth } from '../../stories/FullWidth';
import { headed, type StoryGroup } from '../../stories/StoryGroup';
import { campaignPicture } from '../../stories/sampleBanners';
import { AutoScrollCarousel } from './AutoScrollCarousel';

const { width } = theme.viewport;
const campaigns = ['season', 'sale', 'favourites'];

export const group: StoryGroup = {
  title: 'AutoScrollCarousel',
  component: AutoScrollCarousel,
  stories: {
    Gallery: headed('Pictures with dots', () => (
      <FullWidth>
        <AutoScrollCarousel
          testProps={{ 'aria-label': 'gallery' }}
          options={{
            data: campaigns,
            childWidth: width,
            showPagination: true,
            paginationContainerStyle: { position: 'absolute', bottom: 15 },
            renderItem: (name, index) => (
              <Image
                source={{ uri: campaignPicture('hero', name) }}
                style={{ width, height: width * 0.9 }}
                aria-label={`picture ${index}`}
              />
            ),
          }}
        />
      </FullWidth>
    )),
    Messages: headed('Endless messages', () => (
      <FullWidth>
        <AutoScrollCarousel
          testProps={{ 'aria-label': 'messages' }}
          options={{
            data: campaigns,
            childWidth: width,
            autoScroll: true,
            loop: true,
            delayTime: 1500,
            renderItem: (name, index) => (
              <View style={{ width, padding: 12, alignItems: 'center' }}>
                <Text>{`${index + 1}. ${name}`}</Text>
              </View>
            ),
          }}
        />
      </FullWidth>
    )),
  },
};
