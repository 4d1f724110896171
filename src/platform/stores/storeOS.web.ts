import type { PhoneOS } from '../device/platformOS';

/** Both faces share the browser's one store: whoever looks at the other stays signed in. */
export const storeOS = (): PhoneOS => 'android';
