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
  /** What stands between the first two hyphens after that run. Those in "same-day" and "2-4" part nothing. */
  get displayMessage(): string {
    const rest = this.message.replace(/^.*?<\/b>/s, '');
    return ` - ${rest.split(/(?<!\S)-|-(?!\S)/)[1] ?? ''}`;
  }
}
