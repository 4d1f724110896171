import { platformOS } from '#/platform/device/platformOS';
import { buildSettings } from '#/platform/settings/buildSettings';
import { KeychainStorage } from './KeychainStorage';

/** Tells the sibling apps that this one changed the shared signed-in state. */
export async function raiseStateChanged(): Promise<void> {
  if (platformOS() === 'ios')
    await KeychainStorage.set(
      KeychainStorage.keys.appStateChanged,
      (buildSettings.CONCEPT ?? '').toLowerCase(),
    );
  else await KeychainStorage.saveUserData('true');
}
