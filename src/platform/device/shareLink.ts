import { Share } from 'react-native';
import { platformOS } from './platformOS';

/** Offers a link to the phone's other apps. Closing the sheet without a choice is no failure. */
export async function shareLink(title: string, url: string): Promise<void> {
  // Android shares only texts.
  await Share.share(platformOS() === 'ios' ? { title, url } : { title, message: url }, {
    dialogTitle: title,
  });
}
