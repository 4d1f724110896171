import { FullWidth } from '../../stories/FullWidth';
import { headed, type StoryGroup } from '../../stories/StoryGroup';
import { sampleBanner, sampleComponent } from '../../stories/sampleBanners';
import { CmsBannerBlock } from '../banners/CmsBannerBlock';
import { CmsCarouselLayout } from './CmsCarouselLayout';

const titled = {
  title: 'Trending now',
  subtitle: 'Picked for you',
  link: { linkName: 'See all', url: '/offers' },
};
const story = (count: number, more: object, layoutType?: string) =>
  headed(layoutType ?? 'No layout', () => (
    <FullWidth>
      <CmsCarouselLayout component={sampleComponent(count, more)} layoutType={layoutType} />
    </FullWidth>
  ));

export const group: StoryGroup = {
  title: 'CmsCarouselLayout',
  component: CmsCarouselLayout,
  stories: {
    Paragraph: story(0, {
      componentId: 'PageParagraphComponent',
      title: 'Made to last',
      description: 'Clothes that you will still love next year.',
    }),
    'One picture': story(1, titled),
    'Sideways list': story(5, titled, '1X1.5'),
    Grid: story(5, titled, '2X2'),
    'Own proportions': story(3, { ...titled, responsiveRow: '1' }),
    'In-house header': story(
      4,
      {
        title: 'Only here',
        titleStyleDesign: 'sec_title',
        header: 'Our own',
        description: 'Designed by us',
        descStyleDesign: 'sec_desc',
        link: { linkName: 'See all', url: '/offers' },
      },
      '1X2.5',
    ),
    'Two links in one banner': () => (
      <FullWidth>
        <CmsBannerBlock cmsComponent={sampleBanner(2)} />
      </FullWidth>
    ),
  },
};
