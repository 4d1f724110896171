/*
 * Holds a sibling's code, colour and images, with empty values for whatever is not given, and
 * offers it as a dropdown option.
 */
import type { DropdownOption } from '#/models/DropdownOption';
import type { Localised } from './Name';

/** The same product in another colour. */
export class ProductSibling {
  readonly code: string;
  /** The colour's name in the app's language. */
  readonly color: string;
  readonly colorCode: Localised;
  readonly thumbnail: string;
  readonly shadeImage: string;

  /**
   * The getter is left out of the accepted values because it is computed from the code and colour.
   */
  constructor(values: Partial<Omit<ProductSibling, 'toDropdownOption'>>) {
    this.code = values.code ?? '';
    this.color = values.color ?? '';
    this.colorCode = values.colorCode ?? {};
    this.thumbnail = values.thumbnail ?? '';
    this.shadeImage = values.shadeImage ?? '';
  }
  get toDropdownOption(): DropdownOption {
    return { value: this.code, label: this.color };
  }
}
