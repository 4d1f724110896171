import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { Page } from '#/components/page/Page';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';

interface Props {
  title?: string;
  onClose: () => void;
  children: ReactNode;
}

/** A page that is only read, and then closed. */
export function InfoPage({ title, onClose, children }: Props) {
  const isAndroid = PlatformUtils.isAndroid();
  return (
    <Page
      header={
        <NavToolbar
          title={title}
          displayBackArrow={isAndroid}
          displayCross={isAndroid}
          displayCrossColor={theme.colors.black}
          leftButtonText={isAndroid ? undefined : I18nService.t('common:close')}
          onBackPress={onClose}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: theme.layout.screenPadding },
});
