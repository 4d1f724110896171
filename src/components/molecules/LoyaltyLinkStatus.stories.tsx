import { I18nService } from '#/i18n/I18nService';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { LinkState } from './LinkState';
import { LoyaltyLinkStatus } from './LoyaltyLinkStatus';

const page = (state: LinkState) => () => (
  <>
    <StoryHeading text={`State ${state}`} />
    <LoyaltyLinkStatus
      state={state}
      initialStatusLabel={I18nService.t('myAccount:Verification')}
      finalStatusLabel={I18nService.t('myAccount:Confirmation')}
    />
    <LoyaltyLinkStatus
      state={state}
      initialStatusLabel={I18nService.t('giftCard:selectAGiftCard')}
      finalStatusLabel={I18nService.t('giftCard:payment')}
    />
  </>
);

export const group: StoryGroup = {
  title: 'LoyaltyLinkStatus',
  component: LoyaltyLinkStatus,
  stories: {
    initial: page(LinkState.initial),
    intermediate: page(LinkState.intermediate),
    final: page(LinkState.final),
  },
};
