import { requireOptionalNativeModule } from 'expo';

export interface SiblingCopies {
  /** This app's copy, and that of every app with the same signature that answers. */
  readCopies(group: string): Promise<readonly string[]>;
  writeCopy(group: string, copy: string): Promise<void>;
}

/** Only in an Android build that names its group. */
export const SiblingStore = requireOptionalNativeModule<SiblingCopies>('SiblingStore');
