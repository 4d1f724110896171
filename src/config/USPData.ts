import { model, required, text } from '#/utils/model';

/** One of the home screen's short messages about delivery and service. */
export class USPData extends model('USPData', {
  message: required(text('message')),
  image: text('image'),
}) {
  /** The text of the message's first bold run. */
  get title(): string {
    return this.message.match(/<b>(.*?)<\/b>/s)?.[1] ?? '';
  }
  /** What stands between the message's first two hyphens. */
  get displayMessage(): string {
    return ` - ${this.message.split('-')[1] ?? ''}`;
  }
}
