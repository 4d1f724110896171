import { model, settable, text } from '#/utils/model';

/** The reason chosen for cancelling or returning a line. */
export class Picker extends model('Picker', {
  value: settable(text('value')),
  label: settable(text('label')),
}) {
  constructor(value?: string, label?: string) {
    super({ value, label });
  }
}
