import { dispensable, many, model, text } from '#/utils/model';
import { CMSComponent } from './CMSComponent';

/** A named place on a page. */
export class CMSSlot extends dispensable('CMSSlot', {
  components: many(() => CMSComponent, 'components'),
  slotId: text('slotId'),
}) {}

export class CMSPage extends model('CMSPage', {
  pageId: text('pageId'),
  pageName: text('pageName'),
  slots: many(() => CMSSlot, 'slots'),
}) {}
