import JsBarcode from 'jsbarcode';

/** A digit for each narrowest width, 1 where it is black. Empty for what the format cannot hold. */
export function barcodePattern(value: string, format: string): string {
  const result: { encodings?: { data: string }[] } = {};
  // Without this callback it would throw.
  JsBarcode(result, value, { format, valid: () => undefined });
  return result.encodings?.map(({ data }) => data).join('') ?? '';
}
