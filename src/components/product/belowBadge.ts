/** Moves down what shares a picture's upper corner with a badge. */
export const belowBadge = { marginTop: 28 };
