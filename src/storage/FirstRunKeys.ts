/** What the shopper has answered for good; both stay when the sign-in is cleared. */
export const FirstRunKeys = {
  countryChosen: 'countrySelectionScreen',
  pushPromptAnswered: 'NotifyMeScreen',
} as const;
