import type { ComponentProps } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { theme } from '#/theme/theme';

interface Props extends Pick<ComponentProps<typeof Page>, 'isLoading' | 'isChanging' | 'children'> {
  title: string;
  /** Shown in the content's place. */
  error?: string | null;
  onRetry?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A screen of the account that shows what the store holds. */
export const AccountPage = ({ title, error, onRetry, contentStyle, children, ...page }: Props) => (
  <Page header={<BackToolbar title={title} />} color={theme.colors.screenBackgroundColor} {...page}>
    <ContentStateView
      error={error}
      onErrorPress={onRetry}
      renderComponent={
        <ScrollView contentContainerStyle={[styles.content, contentStyle]}>{children}</ScrollView>
      }
    />
  </Page>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
});
