import { flag, many, model, one, text, texts } from '#/utils/model';

export class EmptyMessages extends model('EmptyMessages', {
  linkname: text('linkname'),
  text: text('text'),
  /** "TOP" is the one position shown. */
  position: text('position'),
  url: text('url'),
  color: text('color'),
  linkColor: text('linkColor'),
  backgroundColor: text('backgroundColor'),
  /** Shown on the listed devices only. */
  isRestricted: flag('isRestricted'),
  /** "IPHONE", "ANDROID". */
  devices: texts('devices'),
}) {}

/** The messages of one page type: "PRODUCT", "CATEGORY" or "PREBASKET". */
export class EmptyMessageItem extends model('EmptyMessageItem', {
  page: text('page'),
  message: many(() => EmptyMessages, 'message'),
}) {}

export class EmptyMessagingContent extends model('EmptyMessagingContent', {
  items: many(() => EmptyMessageItem, 'items'),
}) {}

/** Messages that the shop's editors put into otherwise empty places. */
export class EmptyMessagingPage extends model('EmptyMessagingPage', {
  content: one(() => EmptyMessagingContent, 'content'),
}) {}
