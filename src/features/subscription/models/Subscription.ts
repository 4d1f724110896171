import { Concept } from '#/models/Concept';
import { flag, many, model, one, required, settable, text } from '#/utils/model';

/** What the backend is told of one brand. */
export interface SubscriptionChoice {
  readonly isSelected: boolean;
  readonly subscriptionColumnName: string;
}

/** Whether the shopper wants one brand's newsletters. */
export class ConceptSubscription extends model('ConceptSubscription', {
  isSelected: settable(flag('isSelected')),
  concept: settable(required(one(() => Concept, 'tvgConceptData', Concept.empty))),
}) {
  get conceptCode(): string {
    return this.concept.code;
  }
  get conceptImageUrl(): string {
    const { imageUrl } = this.concept;
    return imageUrl ? `http:${imageUrl.replace('http:', '')}` : '';
  }
  get subscriptionPayload(): SubscriptionChoice {
    return { isSelected: this.isSelected, subscriptionColumnName: this.concept.subscriptionColumnName ?? '' };
  }
}

export class Subscription extends model('subscriptionData', {
  language: settable(text('language')),
  conceptSubscriptions: many(() => ConceptSubscription, 'tvgConceptSubscriptionData'),
}) {}
