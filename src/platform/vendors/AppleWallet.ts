import type WalletManager from 'react-native-wallet-manager';
import { platformOS } from '../device/platformOS';

export interface Wallet {
  /**
   * True when the shopper added the pass, false when the wallet had it already, nothing when they cancelled.
   * Fails when there is no valid pass at the address.
   */
  showAddPassControllerFromURL(url: string): Promise<boolean | undefined>;
}

export const AppleWallet: Wallet = {
  async showAddPassControllerFromURL(url) {
    if (platformOS() !== 'ios') throw new Error('There is no wallet');
    // Only iPhones link the library, and it throws on import without its native part.
    const manager: typeof WalletManager = require('react-native-wallet-manager').default;
    try {
      return (await manager.addPassFromUrl(url)) || undefined;
    } catch (error) {
      const { code } = error as { code?: string };
      if (code === 'PASS_ALREADY_EXISTS') return false;
      if (code === 'USER_CANCELLED') return undefined;
      throw error;
    }
  },
};
