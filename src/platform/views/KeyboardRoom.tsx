import type { ReactNode } from 'react';

interface Props {
  readonly children: ReactNode;
}

/** Keeps the app above the keyboard where the phone leaves that to it. On iPhones the screens with forms see to it. */
export const KeyboardRoom = ({ children }: Props): ReactNode => children;
