import type { ComponentProps } from 'react';
import { BackToolbar } from './BackToolbar';
import { Page } from './Page';
import { SafeBottom } from './SafeBottom';

interface Props extends Pick<ComponentProps<typeof Page>, 'isLoading' | 'isChanging' | 'children'> {
  title?: string;
}

/** A screen that is left by the arrow on both phones, and makes room for the keyboard. Without a title it has no bar. */
export function TitledPage({ title, children, ...page }: Props) {
  return (
    <Page header={!!title && <BackToolbar title={title} />} avoidsKeyboard {...page}>
      <SafeBottom>{children}</SafeBottom>
    </Page>
  );
}
