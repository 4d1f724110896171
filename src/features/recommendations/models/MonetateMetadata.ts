/*
 * Maps a button's two labels, its colours and its font number, and picks the Arabic label while
 * the app runs right to left.
 */
import { I18nService } from '#/i18n/I18nService';
import { model, number, text } from '#/utils/model';

/** The look of a call-to-action button. */
export class MonetateMetadata extends model('MonetateCartPageCta', {
  text: text('text'),
  text_ar: text('text_ar'),
  backgroundColor: text('backgroundColor'),
  color: text('color'),
  font: number('font', 16),
}) {
  get getDisplayText(): string {
    return I18nService.isRTL ? this.text_ar : this.text;
  }
}
