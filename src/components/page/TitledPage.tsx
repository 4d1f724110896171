import type { ReactNode } from 'react';
import { BackToolbar } from './BackToolbar';
import { Page } from './Page';
import { SafeBottom } from './SafeBottom';

/** A screen that is left by the arrow on both phones, and makes room for the keyboard. Without a title it has no bar. */
export function TitledPage({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <Page header={!!title && <BackToolbar title={title} />} avoidsKeyboard>
      <SafeBottom>{children}</SafeBottom>
    </Page>
  );
}
