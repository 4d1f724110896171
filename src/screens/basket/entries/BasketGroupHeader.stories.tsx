import { FullWidth } from '#/components/stories/FullWidth';
import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { sampleOrigin } from '#/components/stories/samplePictures';
import { BasketGroupHeader } from './BasketGroupHeader';

export const group: StoryGroup = {
  title: 'BasketGroupHeader',
  component: BasketGroupHeader,
  stories: {
    BasketGroupHeader: headed('BasketGroupHeader', () => (
      <FullWidth>
        <BasketGroupHeader source={`${sampleOrigin}/pictures/logo/nimbra.png`} title="Nimbra" code="nimbra" />
      </FullWidth>
    )),
  },
};
