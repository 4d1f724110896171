import { platformOS } from '../device/platformOS';
import { showDialog } from '../views/dialog';
import type { PassKit } from './PassKitManager';

/** On the iPhone's face a dialog plays the sheet. `?applePay=empty` plays a wallet without cards. */
const hasCard = new URLSearchParams(location.search).get('applePay') !== 'empty';

export const PassKitManager: PassKit = {
  isAvailable: () => platformOS() === 'ios',
  getApplePayStatusForNetworks: async () => ['available', hasCard ? 'setup' : 'notSetup'],
  tryPaymentWithApplePay: ({ paymentSummaryItems: items, currencyCode }) =>
    new Promise((resolve, reject) => {
      const cancel = () => reject(new Error('617: the sheet was closed'));
      if (!hasCard) return cancel();
      // Only the sandbox takes a token that is not encrypted.
      const pay = () =>
        resolve({
          paymentData: { version: 'played', data: btoa(`${currencyCode} ${items.at(-1)?.amount}`) },
          paymentMethod: { displayName: 'Visa 4242', network: 'Visa', type: 'credit' },
          transactionIdentifier: 'played',
        });
      showDialog(
        'Apple Pay',
        items.map(({ label, amount }) => `${label.trim()} ${currencyCode} ${amount}`).join('\n'),
        [
          { style: 'cancel', text: 'Cancel', onPress: cancel },
          { style: 'default', text: 'Pay', onPress: pay },
        ],
        { cancelable: false },
      );
    }),
};
