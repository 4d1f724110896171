/*
 * Registers one story, which draws the offer panel under a heading with fixed sample texts, so it
 * needs no basket.
 */
import { headed, type StoryGroup } from '../stories/StoryGroup';
import { BasketOfferComponent } from './BasketOfferComponent';

export const group: StoryGroup = {
  title: 'BasketOfferComponent',
  component: BasketOfferComponent,
  stories: {
    BasketOfferComponent: headed('BasketOfferComponent', () => (
      <BasketOfferComponent
        offerClaimed="OFFER CLAIMED"
        description="Great Value - Buy 1 for AED 15 and 2 for AED 25"
      />
    )),
  },
};
