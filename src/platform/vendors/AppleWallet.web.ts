import { showDialog } from '../views/dialog';
import type { Wallet } from './AppleWallet';

/** A dialog plays the wallet's own. */
export const AppleWallet: Wallet = {
  async showAddPassControllerFromURL(url) {
    if (!(await fetch(url)).ok) throw new Error('The pass is invalid');
    return new Promise((answer) =>
      showDialog(
        'Apple Wallet',
        'Add this pass?',
        [
          { style: 'cancel', text: 'Cancel', onPress: () => answer(false) },
          { style: 'default', text: 'Add', onPress: () => answer(true) },
        ],
        { cancelable: false },
      ),
    );
  },
};
