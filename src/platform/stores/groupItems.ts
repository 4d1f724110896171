import { Platform } from 'react-native';
import { buildSettings } from '../settings/buildSettings';
import { SiblingStore } from './SiblingStore';
import { secureItems } from './secureItems';
import { siblingItems } from './siblingItems';

const group = buildSettings.APP_GROUPS;

const items =
  group && SiblingStore
    ? { ...siblingItems(SiblingStore, group), isShared: true }
    : { ...secureItems, catchUp: async () => {}, isShared: !!group && Platform.OS === 'ios' };

let mayRepeat = true;
let hasFailed = false;

/** The secure entries of the group's apps. An iPhone shares them by itself; without a group they are this app's. */
export const groupItems = {
  ...items,
  /** A phone that has only just begun may fail once. The repetition is one for all entries of a start. */
  async get(key: string): Promise<string | null> {
    try {
      return await items.get(key);
    } catch (error) {
      hasFailed = !mayRepeat;
      if (hasFailed) throw error;
      mayRepeat = false;
      return groupItems.get(key);
    }
  },
  /** Whether an entry could not be read in this start. Then nobody knows what there is. */
  hasFailed: (): boolean => hasFailed,
};
