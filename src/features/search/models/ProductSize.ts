/*
 * Holds a size with its code and availability, and offers it as a dropdown option.
 */
import type { DropdownOption } from '#/models/DropdownOption';

/** One size of a product that the search found. */
export class ProductSize {
  readonly code: string;
  readonly size: string;
  readonly isInstock: boolean;

  constructor({ code, size, inStock }: { code: string; size: string; inStock?: boolean | number }) {
    this.code = code;
    this.size = size;
    // Takes a flag or an amount: 0 or a missing value means out of stock.
    this.isInstock = Boolean(inStock);
  }
  get toDropdownOption(): DropdownOption {
    return { value: this.code, label: this.size };
  }
}
