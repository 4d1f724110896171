import { FullWidth } from '#/components/stories/FullWidth';
import type { StoryGroup } from '#/components/stories/StoryGroup';
import { PriceSlider } from './PriceSlider';

// Without bounds the slider draws nothing.
const options = { min: 0, max: 500, selectedMin: 100, selectedMax: 350 };

export const group: StoryGroup = {
  title: 'PriceSlider',
  component: PriceSlider,
  stories: {
    PriceSlider: () => (
      <FullWidth>
        <PriceSlider title="title" options={options} updatePriceRange={(range) => range} />
      </FullWidth>
    ),
  },
};
