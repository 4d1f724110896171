import { ScrollView, StyleSheet } from 'react-native';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { Page } from '#/components/page/Page';
import { SafeBottom } from '#/components/page/SafeBottom';

/** The brand's logo above a notice that leads nowhere: the next start tries again. */
export function NoticePage({ text }: { text: string }) {
  return (
    <Page header={<NavToolbar logo />}>
      <SafeBottom>
        <ScrollView contentContainerStyle={styles.content}>
          <ErrorRetryView text={text} isShowButton={false} />
        </ScrollView>
      </SafeBottom>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingVertical: 16 } });
