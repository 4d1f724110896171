export const askForRating = async (): Promise<boolean> => false;
