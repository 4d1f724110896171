import * as StoreReview from 'expo-store-review';

/** Asks for a rating in the phone's own dialog; false when the phone shows none. */
export async function askForRating(): Promise<boolean> {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
