/*
 * Registers a single story of the empty basket, drawn without `onSignInPress` and so without the
 * sign-in line.
 */
import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { EmptyBasket } from './EmptyBasket';

export const group: StoryGroup = {
  title: 'EmptyBasket',
  component: EmptyBasket,
  stories: {
    EmptyBasket: headed('EmptyBasket', () => <EmptyBasket onShopPress={FunctionUtils.noop} />),
  },
};
