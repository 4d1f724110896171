import { many, model, text } from '#/utils/model';
import { CMSComponent } from './CMSComponent';

/** A named place on a page. */
export class CMSSlot extends model('CMSSlot', {
  components: many(() => CMSComponent, 'components'),
  slotId: text('slotId'),
}) {}

export class CMSPage extends model('CMSPage', {
  pageId: text('pageId'),
  pageName: text('pageName'),
  slots: many(() => CMSSlot, 'slots'),
}) {}
