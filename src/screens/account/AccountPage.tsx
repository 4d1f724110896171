import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { theme } from '#/theme/theme';

interface Props {
  title: string;
  isLoading?: boolean;
  /** Something of what is shown is being changed. */
  isChanging?: boolean;
  /** Shown in the content's place. */
  error?: string | null;
  onRetry?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A screen of the account that shows what the store holds. */
export const AccountPage = ({
  title,
  isLoading,
  isChanging,
  error,
  onRetry,
  contentStyle,
  children,
}: Props) => (
  <Page
    header={<BackToolbar title={title} />}
    color={theme.colors.screenBackgroundColor}
    isChanging={isChanging}
  >
    <ContentStateView
      error={error}
      onErrorPress={onRetry}
      renderComponent={
        <ScrollView contentContainerStyle={[styles.content, contentStyle]}>{children}</ScrollView>
      }
    />
    <SpinnerOverlay visible={isLoading && !isChanging} />
  </Page>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
});
