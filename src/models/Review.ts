import { ISO_8601 } from 'moment';
import { DateUtil } from '#/i18n/DateUtil';
import { dispensable, flag, model, number, one, required, settable, text } from '#/utils/model';

export class Principal extends model('Principal', {
  name: required(text('name')),
  uid: required(text('uid')),
}) {}

export class Review extends dispensable('Review', {
  alias: text('alias'),
  comment: text('comment'),
  date: required(text('date')),
  headline: text('headline'),
  id: required(text('id')),
  rating: required(number('rating')),
  reviewNonUsefulCount: settable(required(number('reviewNonUsefulCount'))),
  reviewUsefulCount: settable(required(number('reviewUsefulCount'))),
  principal: one(() => Principal, 'principal'),
  didFindUseful: settable(flag('didFindUseful')),
  didNotFindUseful: settable(flag('didNotFindUseful')),
}) {
  get displayDate(): string {
    return DateUtil.convertDateWithLocale(this.date, 'D MMM YYYY', ISO_8601);
  }
  get reviewTotalCount(): number {
    return this.reviewUsefulCount + this.reviewNonUsefulCount;
  }
  get principalName(): string {
    return this.principal.name;
  }
  get didRespond(): boolean {
    return this.didFindUseful || this.didNotFindUseful;
  }
  /** Records the shopper's vote; a vote that the backend's counts already hold is not counted again. */
  updateUsefulness(isHelpful: boolean, isCounted = true): void {
    const amount = isCounted ? 1 : 0;
    if (isHelpful) {
      this.didFindUseful = true;
      this.reviewUsefulCount += amount;
    } else {
      this.didNotFindUseful = true;
      this.reviewNonUsefulCount += amount;
    }
  }
}
