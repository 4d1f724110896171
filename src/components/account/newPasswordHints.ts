/** What a phone is told of a new password's field. What an iPhone suggests unasked holds hyphens, which are refused. */
export const newPasswordHints = {
  autoComplete: 'new-password',
  passwordRules: 'required: upper; required: lower; required: digit;',
} as const;
