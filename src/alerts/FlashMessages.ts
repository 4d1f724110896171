import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FlashMessage {
  readonly type: 'success' | 'danger' | 'info';
  /** The title. */
  readonly message?: string;
  readonly description?: string;
  /** The top unless said otherwise. */
  readonly position?: 'bottom';
  readonly duration: number;
  readonly autoHide: boolean;
  /** It tells why whatever fails at this moment fails. */
  readonly explainsFailures?: boolean;
  readonly renderExtraView?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

let current: FlashMessage | undefined;
const listeners = new Set<() => void>();

const update = (message: FlashMessage | undefined) => {
  current = message;
  for (const listener of listeners) listener();
};

/** The one message that lies over the screen; a new one takes its place. */
export const FlashMessages = {
  current: () => current,
  show: (message: FlashMessage): void => update(message),
  hide: (): void => update(undefined),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
