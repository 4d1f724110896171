import { dispensable, flag, model, one, required, settable, text } from '#/utils/model';
import type { ProductBadgeRecord } from './AlgoliaProductBadge';

export class BadgeDetail extends model('BadgeDetail', {
  code: settable(required(text('code'))),
  cssStyle: settable(text('cssStyle')),
  title: settable(required(text('title'))),
}) {}

/** A badge as a product stores it. */
export class Badge extends dispensable('Badge', {
  position: text('position'),
  visible: flag('visible'),
  badge: one(() => BadgeDetail, 'badges'),
}) {
  constructor(record?: ProductBadgeRecord) {
    super(
      record && {
        position: String(record.position ?? ''),
        visible: record.visibility,
        badge: new BadgeDetail({ code: record.code, cssStyle: record.cssStyle, title: record.title }),
      },
    );
  }
  get code(): string {
    return this.badge.code;
  }
  get cssStyle(): string {
    return this.badge.cssStyle;
  }
  get title(): string {
    return this.badge.title;
  }
  get asProductBadge(): ProductBadgeRecord {
    const { code, cssStyle, title, position, visible } = this;
    return { code, cssStyle, title, position, visibility: visible };
  }
}
