/** What a kind of field refuses, with a message that names it (`holdsNone`). */
export const DisallowedInputCharacters = {
  email: /[^A-Za-z0-9\s._+@'-]/g,
  fullName: /[^A-Za-z\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF\s.',-]/g,
  cardName: /[^A-Za-z^_ +.'-]/g,
  password: /[^a-zA-Z0-9\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF\s._+',)(*&^%$#@!?]/g,
  passwordIN: /[^A-Za-z0-9\s._+',)(*&^%$#@!?]/g,
  addressRegex: /[^#.0-9a-zA-Z\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF\s,'-]/g,
} as const;
