import { Platform } from 'react-native';
import { buildSettings } from '../settings/buildSettings';
import { SiblingStore } from './SiblingStore';
import { secureItems } from './secureItems';
import { siblingItems } from './siblingItems';

const group = buildSettings.APP_GROUPS;

/** The secure entries of the group's apps. An iPhone shares them by itself; without a group they are this app's. */
export const groupItems =
  group && SiblingStore
    ? { ...siblingItems(SiblingStore, group), isShared: true }
    : { ...secureItems, catchUp: async () => {}, isShared: !!group && Platform.OS === 'ios' };
