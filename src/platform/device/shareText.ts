import { Share } from 'react-native';

/** Offers a text to the phone's other apps. Closing the sheet without a choice is no failure. */
export async function shareText(message: string): Promise<void> {
  await Share.share({ message });
}
