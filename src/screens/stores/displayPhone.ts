/**
 * Among Arabic words, two groups of digits are laid out from the right: swapped, they read as they are dialled.
 * Every other form is fenced off as left-to-right text.
 */
export function displayPhone(phone: string, isRTL: boolean): string {
  if (!isRTL) return phone;
  return /^\d+-\d+$/.test(phone) ? phone.split('-').reverse().join('-') : `\u202a${phone}\u202c`;
}
