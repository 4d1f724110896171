/** What a kind of field does not hold: deleted at each keystroke, but refused with a message in a password. */
export const DisallowedInputCharacters = {
  email: /[^A-Za-z0-9\s._+@-]/g,
  fullName: /[^A-Za-z\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF\s.',]/g,
  password: /[^a-zA-Z0-9\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF\s._+',)(*&^%$#@!?]/g,
  passwordIN: /[^A-Za-z0-9\s._+',)(*&^%$#@!?]/g,
  addressRegex: /[^#.0-9a-zA-Z\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF\s,'-]/g,
} as const;
