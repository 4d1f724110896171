import { EventEmitter } from 'node:events';

/** The text messages and e-mails that the real services would send. `npm start` prints them. */
export const outbox = new EventEmitter<{ message: [line: string] }>();

export const sendMessage = (to: string, text: string): void =>
  void outbox.emit('message', `To ${to}: ${text}`);
