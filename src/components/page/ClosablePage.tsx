import type { ComponentProps } from 'react';
import { CloseToolbar } from './CloseToolbar';
import { Page } from './Page';
import { SafeBottom } from './SafeBottom';

interface Props extends Pick<ComponentProps<typeof Page>, 'cover' | 'isChanging' | 'children'> {
  title: string;
}

/** A screen that is left by "Close" on iOS and by the arrow on Android, and makes room for the keyboard. */
export function ClosablePage({ title, children, ...page }: Props) {
  return (
    <Page header={<CloseToolbar title={title} />} avoidsKeyboard {...page}>
      <SafeBottom>{children}</SafeBottom>
    </Page>
  );
}
