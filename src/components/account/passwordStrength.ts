/** From 0, too short to be taken, to 5. */
export function getPasswordStrength(password: string): 0 | 1 | 2 | 3 | 4 | 5 {
  const { length } = password;
  const hasDigit = /[0-9]/.test(password);
  const hasBothCases = /[a-z]/.test(password) && /[A-Z]/.test(password);
  if (length < 6) return 0;
  if (length >= 8 && hasDigit && hasBothCases) return length >= 10 ? 5 : 4;
  if (hasDigit || hasBothCases) return length >= 8 ? 3 : 2;
  return length >= 8 ? 2 : 1;
}
