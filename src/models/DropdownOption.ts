/** A choice of a picker. */
export interface DropdownOption {
  readonly value: string;
  readonly label: string;
}
