import { requireOptionalNativeModule } from 'expo';

export interface Wallet {
  /** Gives whether the shopper added the pass; fails when there is no valid pass at the address. */
  showAddPassControllerFromURL(url: string): Promise<boolean>;
}

/** In `modules/apple-wallet`: iPhones only. */
export const AppleWallet: Wallet = requireOptionalNativeModule<Wallet>('AppleWallet') ?? {
  showAddPassControllerFromURL: () => Promise.reject(new Error('There is no wallet')),
};
