import { Turns } from '#/utils/Turns';

/** Each change of the stored sign-in writes several entries, and none may come between those of another. */
export const signInTurns = new Turns();
