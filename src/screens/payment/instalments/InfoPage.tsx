import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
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
    <View style={styles.screen}>
      <StatusBarView />
      <NavToolbar
        title={title}
        displayBackArrow={isAndroid}
        displayCross={isAndroid}
        displayCrossColor={theme.colors.black}
        leftButtonText={isAndroid ? undefined : I18nService.t('common:close')}
        onBackPress={onClose}
      />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  content: { gap: 16, padding: theme.layout.screenPadding },
});
