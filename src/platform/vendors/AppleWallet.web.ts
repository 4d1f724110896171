import { showDialog } from '../views/dialog';
import type { Wallet } from './AppleWallet';

const added = new Set<string>();

/** A dialog plays the wallet's own. */
export const AppleWallet: Wallet = {
  async showAddPassControllerFromURL(url) {
    if (!(await fetch(url)).ok) throw new Error('The pass is invalid');
    if (added.has(url)) return false;
    return new Promise((answer) =>
      showDialog(
        'Apple Wallet',
        'Add this pass?',
        [
          { style: 'cancel', text: 'Cancel', onPress: () => answer(undefined) },
          {
            style: 'default',
            text: 'Add',
            onPress: () => {
              added.add(url);
              answer(true);
            },
          },
        ],
        { cancelable: false },
      ),
    );
  },
};
