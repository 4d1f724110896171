import type { ReactNode } from 'react';
import { CloseToolbar } from './CloseToolbar';
import { Page } from './Page';
import { SafeBottom } from './SafeBottom';

/** A screen that is left by "Close" on iOS and by the arrow on Android, and makes room for the keyboard. */
export function ClosablePage({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <Page header={<CloseToolbar title={title} />} avoidsKeyboard>
      <SafeBottom>{children}</SafeBottom>
    </Page>
  );
}
