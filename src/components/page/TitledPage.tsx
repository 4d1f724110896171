import type { ReactNode } from 'react';
import { BackToolbar } from './BackToolbar';
import { Page } from './Page';
import { SafeBottom } from './SafeBottom';

interface Props {
  title?: string;
  isChanging?: boolean;
  children?: ReactNode;
}

/** A screen that is left by the arrow on both phones, and makes room for the keyboard. Without a title it has no bar. */
export function TitledPage({ title, isChanging, children }: Props) {
  return (
    <Page header={!!title && <BackToolbar title={title} />} isChanging={isChanging} avoidsKeyboard>
      <SafeBottom>{children}</SafeBottom>
    </Page>
  );
}
