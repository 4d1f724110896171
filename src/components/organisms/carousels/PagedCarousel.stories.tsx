/*
 * Shows the carousel in two settings: plain, and endless with slides narrower than the screen. The
 * carousel reads the navigation of the screen around it, so both navigation contexts are filled
 * with stubs here. It hands its handle to a ref through `onRef`, and the two buttons page through
 * that ref.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ComponentProps, useRef } from 'react';
import { Image, View } from 'react-native';
import { theme } from '#/theme/theme';
import { Button } from '../../atoms/Button';
import { FullWidth } from '../../stories/FullWidth';
import type { StoryGroup } from '../../stories/StoryGroup';
import { campaignPicture } from '../../stories/sampleBanners';
import { PagedCarousel, type PagedCarouselHandle } from './PagedCarousel';

const { width } = theme.viewport;

/** A screen that is always in front. */
const screen = {
  getId: () => undefined,
  isFocused: () => true,
  addListener: () => () => undefined,
} as unknown as ComponentProps<typeof NavigationContext>['value'];
const route = { key: 'story', name: 'story' };

/**
 * The story's props are spread last and replace the defaults. An `onRef` among them would leave
 * both buttons without a handle.
 */
function Slides(props: Partial<ComponentProps<typeof PagedCarousel<string>>>) {
  const carousel = useRef<PagedCarouselHandle>(undefined);
  return (
    <NavigationContext value={screen}>
      <NavigationRouteContext value={route}>
        <FullWidth>
          <PagedCarousel
            data={['season', 'gifts', 'weekend', 'sale']}
            renderItem={({ item }) => (
              <Image
                source={{ uri: campaignPicture('banner', item) }}
                style={{ width: props.itemWidth ?? width, height: 280 }}
              />
            )}
            showPagination
            dotStyle={{ backgroundColor: theme.colors.black }}
            paginationContainerStyle={{ marginVertical: 12 }}
            onRef={(handle) => {
              carousel.current = handle;
            }}
            {...props}
          />
          <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 12 }}>
            <Button type="ghost" title="Previous" onPress={() => carousel.current?.previousItem()} />
            <Button type="ghost" title="Next" onPress={() => carousel.current?.nextItem()} />
          </View>
        </FullWidth>
      </NavigationRouteContext>
    </NavigationContext>
  );
}

/**
 * In the second story the step and the drawn slide are both 0.8 of the width and have to agree,
 * because offsets are counted in `itemWidth`. The remaining 0.2 is split, so a tenth of the width
 * shows on either side.
 */
export const group: StoryGroup = {
  title: 'PagedCarousel',
  component: PagedCarousel,
  stories: {
    'Full width': () => <Slides />,
    'Endless, playing, neighbours in sight': () => (
      <Slides
        loop
        autoplay
        itemWidth={width * 0.8}
        slideStyle={{ width: width * 0.8 }}
        inactiveSlideScale={0.9}
        inactiveSlideOpacity={0.6}
      />
    ),
  },
};
