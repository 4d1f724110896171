import { any, dispensable, flag, settable, text } from '#/utils/model';
import type { JsonRecord } from '#/utils/ObjectMapper';

/** One marketing message of the inbox. */
export class Notifications extends dispensable('Notifications', {
  id: text('id'),
  campaignID: text('campaignID'),
  date: text('date'),
  deepLinkURL: text('deepLinkUrl'),
  imageURL: text('imageURL'),
  read: flag('read'),
  heading: text('heading'),
  description: text('description'),
  /** What the push carried. */
  additionalData: settable(any<JsonRecord>('additionalData', () => ({}))),
}) {}
