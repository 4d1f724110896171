/** So many milliseconds a call holds up those behind it that could do without its answer. */
export const longestHold = 8000;
