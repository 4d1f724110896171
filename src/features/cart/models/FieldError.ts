import { model, text } from '#/utils/model';

/** Shown under the reason of a line that is cancelled or returned. */
export class FieldError extends model('FieldError', {
  errorType: text('errorType'),
  message: text('message'),
}) {
  constructor(errorType?: string, message?: string) {
    super({ errorType, message });
  }
}
