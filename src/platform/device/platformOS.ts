import { Platform } from 'react-native';

export type PhoneOS = 'ios' | 'android';

/** Which phone this is: always one of the two. */
export const platformOS = (): PhoneOS => (Platform.OS === 'ios' ? 'ios' : 'android');
