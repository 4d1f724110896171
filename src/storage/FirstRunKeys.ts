/** What the first run remembers, also when the sign-in is cleared. */
export const FirstRunKeys = {
  countryChosen: 'countrySelectionScreen',
  pushPromptAnswered: 'NotifyMeScreen',
  /** On Android, while a restart stands between the choice of a country and the question. */
  pushPromptDue: 'pushPromptDue',
} as const;
