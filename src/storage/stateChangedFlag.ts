import { platformOS } from '#/platform/device/platformOS';
import { ownName } from '#/platform/stores/ownName';
import { KeychainStorage } from './KeychainStorage';

/** Tells the sibling apps that this one changed the shared signed-in state. */
export async function raiseStateChanged(): Promise<void> {
  if (platformOS() === 'ios') await KeychainStorage.set(KeychainStorage.keys.appStateChanged, ownName());
  else await KeychainStorage.saveUserData('true');
}
