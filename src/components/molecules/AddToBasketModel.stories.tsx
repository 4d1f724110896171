import { FunctionUtils } from '#/utils/FunctionUtils';
import { headed, type StoryGroup } from '../stories/StoryGroup';
import { AddToBasketModel } from './AddToBasketModel';

export const group: StoryGroup = {
  title: 'AddToBasketModel',
  component: AddToBasketModel,
  stories: {
    // The sheet stays open: the browser's "back" leaves the story.
    AddToBasketModel: headed('AddToBasketModel', () => (
      <AddToBasketModel sizeModal onDisplaySizeModal={FunctionUtils.noop} />
    )),
  },
};
