import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { theme } from '#/theme/theme';
import { AccountToolbar } from './AccountToolbar';

interface Props {
  title: string;
  isLoading?: boolean;
  /** Shown in the content's place. */
  error?: string | null;
  onRetry?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A screen of the account that shows what the store holds. */
export const AccountPage = ({ title, isLoading, error, onRetry, contentStyle, children }: Props) => (
  <View style={styles.page}>
    <StatusBarView />
    <AccountToolbar title={title} />
    <View style={styles.body}>
      <ContentStateView
        error={error}
        onErrorPress={onRetry}
        renderComponent={
          <ScrollView contentContainerStyle={[styles.content, contentStyle]}>{children}</ScrollView>
        }
      />
      <SpinnerOverlay visible={isLoading} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.screenBackgroundColor },
  body: { flex: 1 },
  content: { gap: 16, padding: 20 },
});
