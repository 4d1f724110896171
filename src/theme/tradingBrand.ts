/** Whose name, logo and pictures a brand goes by in a country, in lower case: in Bahrain one stands for another. */
export function tradingBrand(country: string, code: string): string {
  const brand = code.toLowerCase();
  return country.toLowerCase() === 'bh' && brand === 'nimbra' ? 'elphin' : brand;
}
