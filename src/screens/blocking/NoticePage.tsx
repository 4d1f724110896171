import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { theme } from '#/theme/theme';

/** The brand's logo above a notice that leads nowhere: the next start tries again. */
export function NoticePage({ text }: { text: string }) {
  return (
    <View style={styles.page}>
      <StatusBarView />
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <NavToolbar logo />
        <ErrorRetryView text={text} isShowButton={false} />
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.colors.white } });
