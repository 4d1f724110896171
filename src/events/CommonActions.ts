/**
 * Pairs action types with the creators of their plain actions. Two resets carry nothing; the other
 * two creators carry their one argument as `payload`.
 */
export const CommonActionTypes = {
  RESET_USER_STATE: 'Common/RESET_USER_STATE',
  RESET_PRODUCT_STATE: 'Common/RESET_PRODUCT_STATE',
  RESET_SEARCH_STACK_STATE: 'Common/RESET_SEARCH_STACK_STATE',
  RE_INITIALIZE_APP: 'Common/RE_INITIALIZE_APP',
} as const;

/** What several slices answer to. */
export const CommonActions = {
  resetUserState: () => ({ type: CommonActionTypes.RESET_USER_STATE }),
  resetProductState: () => ({ type: CommonActionTypes.RESET_PRODUCT_STATE }),
  // The payload is the stack's bare name, not an object around it.
  resetSearchStackState: (stack: string) => ({
    type: CommonActionTypes.RESET_SEARCH_STACK_STATE,
    payload: stack,
  }),
  reInitializeApp: (isRunning: boolean) => ({
    type: CommonActionTypes.RE_INITIALIZE_APP,
    payload: isRunning,
  }),
};
