import { ScrollView, StyleSheet } from 'react-native';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { Page } from '#/components/page/Page';
import { SafeBottom } from '#/components/page/SafeBottom';

interface Props {
  text: string;
  /** Without it the notice leads nowhere: the next start tries again. */
  onRetry?: () => void;
}

/** The brand's logo above a notice. */
export function NoticePage({ text, onRetry }: Props) {
  return (
    <Page header={<NavToolbar logo />}>
      <SafeBottom>
        <ScrollView contentContainerStyle={styles.content}>
          <ErrorRetryView text={text} isShowButton={!!onRetry} onPress={onRetry} />
        </ScrollView>
      </SafeBottom>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingVertical: 16 } });
