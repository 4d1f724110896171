import { dispensable, many, model, text, texts } from '#/utils/model';

export class DepartmentButton extends dispensable('DepartmentButton', {
  /** The department's name. */
  type: text('deptName'),
  linkUrlText: text('url'),
}) {}

export class DepartmentList extends dispensable('DepartmentList', {
  buttons: many(() => DepartmentButton, 'buttons'),
  type: text('type'),
  linkUrlText: text('linkUrlText'),
  linkTextList: texts('linkTextList'),
}) {}

export class DepartmentSlot extends dispensable('DepartmentSlot', {
  components: many(() => DepartmentList, 'components'),
  slotId: text('slotId'),
}) {}

/** The department page: the buttons of one of its components are the departments. */
export class Department extends model('Department', {
  pageId: text('pageId'),
  pageName: text('pageName'),
  slots: many(() => DepartmentSlot, 'slots'),
}) {}
